import type {Texts} from '../texts'

export const home: Texts['home'] = {
  forYou: 'おすすめ',
  following: 'フォロー中',
  feedEmptyStateTitle: 'もうすぐフィードができあがります',
  feedEmptyStateSubtitleForYou:
    'おすすめのコンテンツを集めています。\nしばらくしてからご確認ください',
  feedEmptyStateSubtitleFollowing:
    'フォロー中の人の投稿を集めています。\nしばらくしてからご確認ください',
  forYouLoadingTitle: 'フィードを準備しています',
  forYouLoadingSubtitle: 'おすすめの設定を確認しています。',
  forYouRepairingTitle: 'フィードを更新しています',
  forYouRepairingSubtitle: 'おすすめの設定を更新しています。',
  forYouErrorTitle: 'おすすめを読み込めませんでした',
  forYouErrorSubtitle: 'もう一度お試しください。',
  discover: '見つける',
  channelEmpty: 'このチャンネルにはまだ何もありません',
  channels: {
    outfit: 'コーデ',
    outdoors: 'アウトドア',
    campus: 'キャンパスライフ',
    art: 'アート',
    photography: '写真',
    film: '映画・テレビ',
  },
  channelPanel: {
    title: 'チャンネル',
    pinned: '固定したチャンネル',
    edit: '編集',
    finishEdit: '完了',
    recommended: 'その他のチャンネル',
    tapToAdd: 'タップして追加',
    minReached: 'これ以上外せません',
    communities: 'コミュニティ',
    discoverCommunities: 'コミュニティを探す',
  },
}
