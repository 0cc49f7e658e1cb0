import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'Subir',
  creatorStats: 'Mis estadísticas',
  activity: 'Actividad',
  following: 'Siguiendo',
  viewHistory: 'Historial',
  downloadHistory: 'Descargas',
  invite: 'Invitar a amigos',
  inviteMessage: 'Estoy en Tavik, ven a echar un vistazo: {{url}}',
  help: 'Ayuda y comentarios',
}
