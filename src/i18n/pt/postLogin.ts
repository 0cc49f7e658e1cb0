import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: 'Escolha um nome de usuário',
    unavailable: 'Este nome de usuário não está disponível. Tente outro.',
  },
}
