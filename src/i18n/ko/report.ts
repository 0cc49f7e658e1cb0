import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: '요소 신고',
  reportButton: '신고',
  captionTitle: '설명 신고',
  captionPlaceholder: '이 설명에서 무엇이 잘못되었나요?',
  reasons: {
    caption: {
      title: '부정확한 설명',
      description: '출처 또는 태그 오류',
    },
    offensive: {
      title: '불쾌한 내용',
      description: '괴롭힘, 비하, 따돌림',
    },
    spam: {
      title: '스팸',
      description: '품질이 낮은 콘텐츠 또는 스팸',
    },
    violence: {
      title: '폭력',
      description: '혐오, 잔혹한 장면, 위협이 담긴 콘텐츠',
    },
    nudity: {
      title: '나체',
      description: '노골적인 콘텐츠',
    },
  },
  confirm: {
    caption: {
      title: '설명을 신고할까요?',
      description: '설명을 검토하고 필요하면 조치하겠습니다',
    },
    offensive: {
      title: '불쾌한 내용으로 신고할까요?',
      description: '부적절한 콘텐츠는 삭제됩니다',
    },
    spam: {
      title: '스팸으로 신고할까요?',
      description: '좋은 콘텐츠를 유지하도록 도와주세요',
    },
    violence: {
      title: '폭력적인 콘텐츠로 신고할까요?',
      description: '폭력적인 콘텐츠는 삭제됩니다',
    },
    nudity: {
      title: '부적절한 내용으로 신고할까요?',
      descriptionPrefix: 'Tavik에서는 선정적인 콘텐츠와 노골적인 콘텐츠가 허용됩니다. 숨기려면',
      descriptionLink: '설정을 변경하세요',
    },
    default: {
      title: '콘텐츠를 신고할까요?',
      description: '이 콘텐츠를 검토하겠습니다',
    },
  },
  success: {
    title: '신고를 접수했습니다',
    description: '알려 주셔서 감사합니다.',
  },
}
