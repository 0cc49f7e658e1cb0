import type {Texts} from '../texts'

export const postLogin: Texts['postLogin'] = {
  username: {
    required: 'ユーザー名を設定してください',
    unavailable: 'このユーザー名は使用できません。別のものをお試しください。',
  },
}
