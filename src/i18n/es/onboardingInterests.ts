import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: '¿Qué te gustaría ver?',
  subtitle: 'Tavik aprenderá lo que te gusta;\nesto es solo para empezar',
  chooseCount: 'Elige {{count}}',
  loadError: 'No se han podido cargar los temas. Inténtalo de nuevo.',
}
