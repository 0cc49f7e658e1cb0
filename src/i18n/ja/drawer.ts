import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'アップロード',
  creatorStats: '統計',
  activity: 'アクティビティ',
  following: 'フォロー中',
  viewHistory: '閲覧履歴',
  downloadHistory: 'ダウンロード履歴',
  invite: '友達を招待',
  inviteMessage: 'Tavikを使っています。よかったら見てみてください：{{url}}',
  help: 'ヘルプとフィードバック',
}
