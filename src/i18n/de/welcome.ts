import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: 'Willkommen, {{name}}',
  subtitle: 'Finden wir heraus, was dir gefällt',
  guestName: 'Freund',
}
