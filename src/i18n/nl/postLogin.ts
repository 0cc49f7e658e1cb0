import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: 'Kies een gebruikersnaam',
    unavailable: 'Deze gebruikersnaam is niet beschikbaar. Probeer een andere.',
  },
}
