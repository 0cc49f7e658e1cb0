import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: 'Encontre seus amigos',
  subtitle: 'Veja quem já está no Tavik',
  primaryButton: 'Conectar contatos',
  syncedTitle: 'Pessoas que você talvez conheça',
  syncedSubtitle: 'Encontre pessoas no Tavik',
  syncedPrimaryButton: 'Ver quem está aqui',
  dataDisclosure: {
    title: 'Permissão de contatos',
    body: 'O Tavik envia seus contatos para encontrar pessoas que você conhece e que já estão no Tavik. Eles continuam privados e nunca os compartilhamos.',
    agree: 'Concordar',
    decline: 'Agora não',
  },
  permissionTitle: 'Acesso aos contatos',
  permissionMessage:
    'Permita o acesso aos seus contatos nas Configurações para encontrar amigos no Tavik.',
  settingsButton: 'Configurações',
  syncing: 'Sincronizando contatos',
  syncComplete: 'Contatos sincronizados',
  syncFailed: 'Não foi possível sincronizar os contatos',
}
