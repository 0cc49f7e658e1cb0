import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: '환영합니다, {{name}}님',
  subtitle: '어떤 것을 좋아하는지 알려 주세요',
  guestName: '친구',
}
