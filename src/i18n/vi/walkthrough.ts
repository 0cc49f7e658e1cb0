import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: 'Nhấn giữ thứ bạn thích',
  keepHolding: 'Tiếp tục giữ',
  saved: 'Đã lưu',
  chooseMore: 'Chọn thêm một mục nữa',
  enterTavik: 'Vào Tavik',
}
