import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: '举报元素',
  reportButton: '举报',
  captionTitle: '举报配文',
  captionPlaceholder: '这段配文哪里有误？',
  reasons: {
    caption: {
      title: '配文不准确',
      description: '署名错误、标签有误',
    },
    offensive: {
      title: '冒犯性内容',
      description: '骚扰、辱骂、霸凌',
    },
    spam: {
      title: '垃圾内容',
      description: '低质量或垃圾内容',
    },
    violence: {
      title: '暴力',
      description: '仇恨、血腥或威胁性内容',
    },
    nudity: {
      title: '裸露',
      description: '露骨内容',
    },
  },
  confirm: {
    caption: {
      title: '举报配文？',
      description: '我们会审核这段配文，并在必要时处理',
    },
    offensive: {
      title: '举报为冒犯性内容？',
      description: '不当内容会被移除',
    },
    spam: {
      title: '举报为垃圾内容？',
      description: '帮助我们维护内容质量',
    },
    violence: {
      title: '举报为暴力内容？',
      description: '暴力内容会被移除',
    },
    nudity: {
      title: '举报为不当内容？',
      descriptionPrefix: 'Tavik 允许性暗示和露骨内容。如需隐藏，请',
      descriptionLink: '调整设置',
    },
    default: {
      title: '举报内容？',
      description: '我们会审核该内容',
    },
  },
  success: {
    title: '已收到举报',
    description: '感谢你的反馈。',
  },
}
