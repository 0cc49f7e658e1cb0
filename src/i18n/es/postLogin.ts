import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: 'Elige un nombre de usuario',
    unavailable: 'Este nombre de usuario no está disponible. Prueba con otro.',
  },
}
