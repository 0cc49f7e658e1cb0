import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: '過去{{count}}日間',
  lastDays_other: '過去{{count}}日間',
  total: '累計 {{formatted}}',
  daily: '日別',
  peak: '最高 {{formatted}}',
  topElements: '人気のエレメント',
  elementCount_one: '{{count}}件のエレメント',
  elementCount_other: '{{count}}件のエレメント',
  empty: 'エレメントをアップロードすると、ここに統計が表示されます',
  topClusters: '人気のコレクション',
  clusterCount_one: '{{count}}件のコレクション',
  clusterCount_other: '{{count}}件のコレクション',
  clusterEmpty: 'コレクションを作成すると、ここに統計が表示されます',
  clusterMetric: {
    follows: 'フォロー',
    elements: 'エレメント',
  },
  metric: {
    views: '表示',
    saves: '保存',
    downloads: 'ダウンロード',
    shares: '共有',
    comments: 'コメント',
    followers: 'フォロワー',
    clusters: 'コレクション',
    clusterFollows: 'コレクションのフォロー',
  },
}
