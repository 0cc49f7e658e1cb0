import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'Hochladen',
  creatorStats: 'Meine Statistik',
  activity: 'Aktivität',
  following: 'Gefolgt',
  viewHistory: 'Verlauf',
  downloadHistory: 'Downloads',
  invite: 'Freunde einladen',
  inviteMessage: 'Ich bin auf Tavik – schau mal vorbei: {{url}}',
  help: 'Hilfe & Feedback',
}
