import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: '欢迎你，{{name}}',
  subtitle: '让我们了解你的喜好',
  guestName: '朋友',
}
