import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} phần tử',
  count_other: '{{count}} phần tử',
  viewEmpty: 'Chưa xem gì',
  downloadEmpty: 'Chưa tải xuống gì',
}
