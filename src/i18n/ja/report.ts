import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: 'エレメントを通報',
  reportButton: '通報',
  captionTitle: 'キャプションを通報',
  captionPlaceholder: 'このキャプションのどこが間違っていますか？',
  reasons: {
    caption: {
      title: '不正確なキャプション',
      description: 'クレジットやタグの誤り',
    },
    offensive: {
      title: '不快な内容',
      description: '嫌がらせ、中傷、いじめ',
    },
    spam: {
      title: 'スパム',
      description: '低品質なコンテンツやスパム',
    },
    violence: {
      title: '暴力',
      description: '憎悪、残虐な描写、脅迫を含むコンテンツ',
    },
    nudity: {
      title: 'ヌード',
      description: '露骨なコンテンツ',
    },
  },
  confirm: {
    caption: {
      title: 'キャプションを通報しますか？',
      description: 'キャプションを確認し、必要に応じて対応します',
    },
    offensive: {
      title: '不快な内容として通報しますか？',
      description: '不適切なコンテンツは削除されます',
    },
    spam: {
      title: 'スパムとして通報しますか？',
      description: '質の高いコンテンツを保つためにご協力ください',
    },
    violence: {
      title: '暴力的な内容として通報しますか？',
      description: '暴力的なコンテンツは削除されます',
    },
    nudity: {
      title: '不適切な内容として通報しますか？',
      descriptionPrefix:
        'Tavikでは、きわどいコンテンツや露骨なコンテンツが許可されています。非表示にするには、',
      descriptionLink: '設定を変更してください',
    },
    default: {
      title: 'コンテンツを通報しますか？',
      description: 'このコンテンツを確認します',
    },
  },
  success: {
    title: '通報を受け付けました',
    description: 'ご報告ありがとうございます。',
  },
}
