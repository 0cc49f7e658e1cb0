import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'アップロード',
  creatorStats: '自分の統計',
  activity: 'アクティビティ',
  following: 'フォロー中',
  viewHistory: '閲覧履歴',
  downloadHistory: 'ダウンロード',
  invite: '友達を招待',
  inviteMessage: 'Tavikを使っています。ぜひ見に来てください：{{url}}',
  help: 'ヘルプとフィードバック',
}
