import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: '投稿者のプロフィール',
  mediaPages: 'メディアのページ',
  mediaPagePosition: '{{count}}ページ中{{page}}ページ目',
  shareVia: '共有',
  saveToCameraRoll: 'ギャラリーに保存',
  authorBadge: '投稿者',
  savedBy: '保存した人',
  video: '動画',
  videoSound: '動画の音声',
  videoNoAudio: 'この動画には音声がありません',
  viewExplicitContent: '露骨なコンテンツを表示',
  saved: '保存済み',
  saveAction: '保存',
}
