import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: 'Encuentra a tus amigos',
  subtitle: 'Mira quién está ya en Tavik',
  primaryButton: 'Sincronizar',
  syncedTitle: '¿Conoces a alguien?',
  syncedSubtitle: 'Encuentra gente en Tavik',
  syncedPrimaryButton: 'Ver quién está',
  dataDisclosure: {
    title: 'Permiso de contactos',
    body: 'Tavik sube tus contactos para encontrar a gente que conoces y que ya está en Tavik. Se mantienen privados y nunca los compartimos.',
    agree: 'Aceptar',
    decline: 'Ahora no',
  },
  permissionTitle: 'Acceso a los contactos',
  permissionMessage:
    'Permite el acceso a tus contactos en Ajustes para encontrar a tus amigos en Tavik.',
  settingsButton: 'Ajustes',
  syncing: 'Sincronizando…',
  syncComplete: 'Contactos sincronizados',
  syncFailed: 'No se ha podido sincronizar',
}
