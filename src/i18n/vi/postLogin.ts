import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: 'Vui lòng chọn tên người dùng',
    unavailable: 'Tên người dùng này không dùng được. Hãy thử tên khác.',
  },
}
