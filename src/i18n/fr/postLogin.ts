import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: 'Choisissez un nom d’utilisateur',
    unavailable: 'Ce nom d’utilisateur n’est pas disponible. Essayez-en un autre.',
  },
}
