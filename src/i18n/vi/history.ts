import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} phần tử',
  count_other: '{{count}} phần tử',
  viewEmpty: 'Chưa xem nội dung nào',
  downloadEmpty: 'Chưa tải xuống nội dung nào',
}
