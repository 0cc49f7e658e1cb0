import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: '닫기',
  more: '더보기',
  menu: '메뉴',
  backToTop: '맨 위로',
  minimum: '최소',
  maximum: '최대',
  showPassword: '비밀번호 표시',
  hidePassword: '비밀번호 숨기기',
  month: '월',
  day: '일',
  year: '연도',
  next: '다음',
  previous: '이전',
  moveEarlier: '앞으로 이동',
  moveLater: '뒤로 이동',
  noteStyles: {
    h1: '제목 1',
    h2: '제목 2',
    bold: '굵게',
    italic: '기울임꼴',
    unorderedList: '글머리 기호',
    underline: '밑줄',
  },
}
