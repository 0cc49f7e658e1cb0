import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}} đang tải lên',
  uploadStateForElement: 'Việc tải lên phần tử này {{state}}',
  uploadState: {
    failed: 'không thành công',
    paused: 'đã tạm dừng',
    stopped: 'đã dừng',
  },
  failedElement: {
    generic: 'Không thể nhập\nphần tử này.',
    lostInSpace: 'Phần tử này đã\nlạc vào vũ trụ.',
    privateInstagram: 'Nhập không thành công.\nTài khoản Instagram này\nđang ở chế độ riêng tư.',
    restrictedInstagram: 'Nhập không thành công.\nTài khoản Instagram này\nbị hạn chế.',
    privatePinterest: 'Nhập không thành công.\nTài khoản Pinterest này\nđang ở chế độ riêng tư.',
  },
  connectedElements_one: 'Đã lưu {{count}} phần tử vào',
  connectedElements_other: 'Đã lưu {{count}} phần tử vào',
  their: 'của họ',
  profile: 'trang cá nhân',
  publicElements: 'Phần tử công khai',
  uploadFailedForElement: 'Tải lên phần tử này không thành công',
}
