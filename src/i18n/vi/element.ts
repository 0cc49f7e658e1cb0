import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Trang của người tải lên',
  mediaPages: 'Các trang nội dung',
  mediaPagePosition: 'Trang {{page}}/{{count}}',
  shareVia: 'Chia sẻ qua',
  saveToCameraRoll: 'Lưu vào thư viện ảnh',
  authorBadge: 'Người tải lên',
  savedBy: 'Người đã lưu',
  video: 'Video',
  videoSound: 'Âm thanh của video',
  videoNoAudio: 'Video này không có âm thanh',
  viewExplicitContent: 'Xem nội dung người lớn',
  saved: 'Đã lưu',
  saveAction: 'Lưu',
}
