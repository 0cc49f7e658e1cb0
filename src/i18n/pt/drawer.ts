import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'Enviar',
  creatorStats: 'Minhas estatísticas',
  activity: 'Atividade',
  following: 'Seguindo',
  viewHistory: 'Histórico',
  downloadHistory: 'Downloads',
  invite: 'Convidar amigos',
  inviteMessage: 'Estou no Tavik, vem conhecer: {{url}}',
  help: 'Ajuda e feedback',
}
