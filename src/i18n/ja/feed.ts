import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}}件アップロード中',
  uploadStateForElement: 'このエレメントのアップロード：{{state}}',
  uploadState: {
    failed: '失敗',
    paused: '一時停止中',
    stopped: '停止',
  },
  failedElement: {
    generic: 'このエレメントを\nインポートできませんでした。',
    lostInSpace: 'このエレメントは\n宇宙で迷子になりました。',
    privateInstagram: 'インポートできませんでした。\nこのInstagramアカウントは\n非公開です。',
    restrictedInstagram:
      'インポートできませんでした。\nこのInstagramアカウントは\n制限されています。',
    privatePinterest: 'インポートできませんでした。\nこのPinterestアカウントは\n非公開です。',
  },
  connectedElements_one: '{{count}}件のエレメントを保存：',
  connectedElements_other: '{{count}}件のエレメントを保存：',
  their: '自分の',
  profile: 'プロフィール',
  publicElements: '公開エレメント',
  uploadFailedForElement: 'このエレメントをアップロードできませんでした',
}
