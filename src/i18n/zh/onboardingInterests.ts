import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: '你想看到什么？',
  subtitle: '推荐会随着你使用 Tavik 不断调整，\n这里只是一个起点',
  chooseCount: '选择 {{count}} 个',
  loadError: '话题暂时无法加载，请稍后重试。',
}
