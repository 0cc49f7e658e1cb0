import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: 'Bienvenue, {{name}}',
  subtitle: 'Voyons ce que vous aimez',
  guestName: 'Ami',
}
