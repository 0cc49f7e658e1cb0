import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'Tải lên',
  creatorStats: 'Thống kê của tôi',
  activity: 'Hoạt động',
  following: 'Đang theo dõi',
  viewHistory: 'Lịch sử xem',
  downloadHistory: 'Lịch sử tải xuống',
  invite: 'Mời bạn bè',
  inviteMessage: 'Mình đang dùng Tavik, vào xem thử nhé: {{url}}',
  help: 'Trợ giúp & phản hồi',
}
