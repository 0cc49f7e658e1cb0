import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: 'Scegli un nome utente',
    unavailable: 'Questo nome utente non è disponibile. Provane un altro.',
  },
}
