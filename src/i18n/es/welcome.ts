import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: 'Te damos la bienvenida, {{name}}',
  subtitle: 'Veamos qué te gusta',
  guestName: 'Amigo',
}
