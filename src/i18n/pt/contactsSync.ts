import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: 'Encontre seus amigos',
  subtitle: 'Veja quem já está no Tavik',
  primaryButton: 'Sincronizar',
  syncedTitle: 'Talvez você conheça',
  syncedSubtitle: 'Encontre pessoas no Tavik',
  syncedPrimaryButton: 'Ver pessoas',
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
  syncFailed: 'Falha ao sincronizar',
}
