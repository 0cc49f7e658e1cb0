import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}}件のエレメント',
  count_other: '{{count}}件のエレメント',
  viewEmpty: 'まだ何も見ていません',
  downloadEmpty: 'まだ何もダウンロードしていません',
}
