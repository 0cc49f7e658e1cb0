import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'Uploaden',
  creatorStats: 'Mijn statistieken',
  activity: 'Activiteit',
  following: 'Volgend',
  viewHistory: 'Geschiedenis',
  downloadHistory: 'Downloads',
  invite: 'Vrienden uitnodigen',
  inviteMessage: 'Ik zit op Tavik, kom eens kijken: {{url}}',
  help: 'Hulp en feedback',
}
