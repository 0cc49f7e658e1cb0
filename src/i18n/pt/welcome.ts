import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: 'Boas-vindas, {{name}}',
  subtitle: 'Vamos descobrir do que você gosta',
  guestName: 'Amigo',
}
