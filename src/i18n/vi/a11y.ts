import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: 'Đóng',
  more: 'Tùy chọn khác',
  menu: 'Menu',
  backToTop: 'Về đầu trang',
  minimum: 'Tối thiểu',
  maximum: 'Tối đa',
  showPassword: 'Hiện mật khẩu',
  hidePassword: 'Ẩn mật khẩu',
  month: 'Tháng',
  day: 'Ngày',
  year: 'Năm',
  next: 'Tiếp theo',
  previous: 'Trước đó',
  moveEarlier: 'Chuyển lên trước',
  moveLater: 'Chuyển ra sau',
  noteStyles: {
    h1: 'Tiêu đề 1',
    h2: 'Tiêu đề 2',
    bold: 'In đậm',
    italic: 'In nghiêng',
    unorderedList: 'Danh sách gạch đầu dòng',
    underline: 'Gạch chân',
  },
}
