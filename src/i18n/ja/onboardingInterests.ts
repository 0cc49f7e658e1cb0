import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'どんなものを見たいですか？',
  subtitle: 'Tavikを使うほど、おすすめが育ちます。\nこれは最初の一歩です',
  chooseCount: '{{count}}個選択',
  loadError: '現在トピックを読み込めません。しばらくしてからもう一度お試しください。',
}
