import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: '사용자 이름을 설정해 주세요',
    unavailable: '이 사용자 이름은 사용할 수 없습니다. 다른 이름을 시도해 보세요.',
  },
}
