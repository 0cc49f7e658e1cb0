import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: '友達を見つける',
  subtitle: '友達がいるか確認しよう',
  primaryButton: '連絡先を連携',
  syncedTitle: '知り合いかもしれない人',
  syncedSubtitle: '知り合いを見つけよう',
  syncedPrimaryButton: '誰がいるか見る',
  dataDisclosure: {
    title: '連絡先へのアクセス',
    body: 'Tavikは、すでにTavikを使っている知り合いを見つけるために、あなたの連絡先をアップロードします。連絡先は非公開のまま扱われ、第三者に共有されることはありません。',
    agree: '同意する',
    decline: '今はしない',
  },
  permissionTitle: '連絡先へのアクセス',
  permissionMessage: 'Tavikで友達を見つけるには、設定で連絡先へのアクセスを許可してください。',
  settingsButton: '設定',
  syncing: '連絡先を同期中',
  syncComplete: '連絡先を同期しました',
  syncFailed: '同期できませんでした',
}
