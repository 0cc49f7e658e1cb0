import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: '무엇을 보고 싶으신가요?',
  subtitle: 'Tavik을 쓸수록 추천이 더 정교해집니다.\n지금은 시작일 뿐입니다',
  chooseCount: '{{count}}개 선택',
  loadError: '지금은 주제를 불러올 수 없습니다. 잠시 후 다시 시도해 주세요.',
}
