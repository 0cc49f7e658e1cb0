import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Bạn muốn xem gì?',
  subtitle: 'Thuật toán sẽ hiểu bạn hơn khi bạn dùng\nTavik, đây chỉ là bước khởi đầu',
  chooseCount: 'Chọn {{count}}',
  loadError: 'Hiện không thể tải chủ đề. Vui lòng thử lại.',
}
