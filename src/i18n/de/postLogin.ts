import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: 'Bitte wähle einen Benutzernamen',
    unavailable: 'Dieser Benutzername ist nicht verfügbar. Versuche einen anderen.',
  },
}
