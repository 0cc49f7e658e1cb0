import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'Carica',
  creatorStats: 'Le mie statistiche',
  activity: 'Attività',
  following: 'Seguiti',
  viewHistory: 'Cronologia',
  downloadHistory: 'Download',
  invite: 'Invita amici',
  inviteMessage: 'Sono su Tavik, vieni a dare un’occhiata: {{url}}',
  help: 'Aiuto e feedback',
}
