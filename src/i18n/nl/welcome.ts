import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: 'Welkom, {{name}}',
  subtitle: 'Eens kijken wat je mooi vindt',
  guestName: 'Vriend',
}
