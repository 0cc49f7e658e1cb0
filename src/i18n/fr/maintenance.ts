import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: 'Le temps de souffler.',
  subtitle: 'Tavik est en maintenance et revient très vite',
  openInstagramA11y: 'Ouvrir TAVIK sur Instagram',
  openXA11y: 'Ouvrir TAVIK sur X',
}
