import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: 'Tìm bạn bè',
  subtitle: 'Xem ai đang dùng Tavik',
  primaryButton: 'Kết nối danh bạ',
  syncedTitle: 'Người bạn có thể biết',
  syncedSubtitle: 'Tìm người quen trên Tavik',
  syncedPrimaryButton: 'Xem có những ai',
  dataDisclosure: {
    title: 'Quyền truy cập danh bạ',
    body: 'Tavik tải danh bạ của bạn lên để tìm những người bạn quen đã có mặt trên Tavik. Danh bạ luôn được giữ riêng tư và chúng tôi không bao giờ chia sẻ.',
    agree: 'Đồng ý',
    decline: 'Để sau',
  },
  permissionTitle: 'Quyền truy cập danh bạ',
  permissionMessage: 'Hãy cho phép truy cập danh bạ trong Cài đặt để tìm bạn bè trên Tavik.',
  settingsButton: 'Cài đặt',
  syncing: 'Đang đồng bộ danh bạ',
  syncComplete: 'Đã đồng bộ danh bạ',
  syncFailed: 'Không đồng bộ được danh bạ',
}
