import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: '¿Qué te gustaría ver?',
  subtitle: 'Tu algoritmo evolucionará a medida que uses\nTavik; esto es solo para empezar',
  chooseCount: 'Elige {{count}}',
  loadError: 'No se pudieron cargar los temas. Inténtalo de nuevo.',
}
