import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'O que você gostaria de ver?',
  subtitle: 'Seu algoritmo vai evoluir conforme você usa\no Tavik; isto é só para começar',
  chooseCount: 'Escolha {{count}}',
  loadError: 'Não foi possível carregar os tópicos agora. Tente novamente.',
}
