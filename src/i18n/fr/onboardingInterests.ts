import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Qu’aimeriez-vous voir ?',
  subtitle: 'Votre algorithme évoluera à mesure que vous utilisez\nTavik, ceci n’est qu’un début',
  chooseCount: 'Choisissez-en {{count}}',
  loadError: 'Impossible de charger les thèmes pour le moment. Veuillez réessayer.',
}
