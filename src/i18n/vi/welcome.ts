import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: 'Chào mừng {{name}}',
  subtitle: 'Hãy cùng tìm hiểu bạn thích gì',
  guestName: 'bạn',
}
