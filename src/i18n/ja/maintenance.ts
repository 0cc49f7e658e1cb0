import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: 'ひと息つく時間です。',
  subtitle: 'Tavikはメンテナンス中です。まもなく再開します',
  openInstagramA11y: 'InstagramでTAVIKを開く',
  openXA11y: 'XでTAVIKを開く',
}
