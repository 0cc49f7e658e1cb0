import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Bạn muốn xem gì?',
  subtitle: 'Tavik sẽ hiểu bạn hơn qua từng lần dùng,\nđây chỉ là bước khởi đầu',
  chooseCount: 'Chọn {{count}}',
  loadError: 'Hiện không thể tải chủ đề. Vui lòng thử lại sau.',
}
