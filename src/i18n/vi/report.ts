import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: 'Báo cáo phần tử',
  reportButton: 'Báo cáo',
  captionTitle: 'Báo cáo chú thích',
  captionPlaceholder: 'Chú thích này sai ở đâu?',
  reasons: {
    caption: {
      title: 'Chú thích không chính xác',
      description: 'Ghi sai nguồn, sai thẻ',
    },
    offensive: {
      title: 'Xúc phạm',
      description: 'Quấy rối, lăng mạ, bắt nạt',
    },
    spam: {
      title: 'Spam',
      description: 'Nội dung kém chất lượng hoặc spam',
    },
    violence: {
      title: 'Bạo lực',
      description: 'Nội dung thù hận, máu me hoặc đe dọa',
    },
    nudity: {
      title: 'Khỏa thân',
      description: 'Nội dung người lớn',
    },
  },
  confirm: {
    caption: {
      title: 'Báo cáo chú thích?',
      description: 'Chúng tôi sẽ xem xét chú thích và xử lý nếu cần',
    },
    offensive: {
      title: 'Báo cáo nội dung xúc phạm?',
      description: 'Nội dung không phù hợp sẽ bị gỡ',
    },
    spam: {
      title: 'Báo cáo spam?',
      description: 'Giúp chúng tôi giữ chất lượng nội dung',
    },
    violence: {
      title: 'Báo cáo nội dung bạo lực?',
      description: 'Nội dung bạo lực sẽ bị gỡ',
    },
    nudity: {
      title: 'Báo cáo nội dung không phù hợp?',
      descriptionPrefix: 'Tavik cho phép nội dung gợi cảm và nội dung người lớn. Để ẩn,',
      descriptionLink: 'hãy điều chỉnh Cài đặt',
    },
    default: {
      title: 'Báo cáo nội dung?',
      description: 'Chúng tôi sẽ xem xét nội dung này',
    },
  },
  success: {
    title: 'Đã nhận báo cáo',
    description: 'Cảm ơn bạn đã cho chúng tôi biết.',
  },
}
