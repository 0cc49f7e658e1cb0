import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: '请设置用户名',
    unavailable: '该用户名不可用，换一个试试。',
  },
}
