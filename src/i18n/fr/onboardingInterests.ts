import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Qu’aimeriez-vous voir ?',
  subtitle: 'Tavik apprendra à connaître vos goûts,\nceci n’est qu’un début',
  chooseCount: 'Choisissez-en {{count}}',
  loadError: 'Impossible de charger les sujets pour le moment. Veuillez réessayer.',
}
