import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: '最近 {{count}} 天',
  lastDays_other: '最近 {{count}} 天',
  total: '累计 {{formatted}}',
  daily: '每日',
  peak: '峰值 {{formatted}}',
  topElements: '热门元素',
  elementCount_one: '{{count}} 个元素',
  elementCount_other: '{{count}} 个元素',
  empty: '上传元素后，可在这里查看数据',
  topClusters: '热门合集',
  clusterCount_one: '{{count}} 个合集',
  clusterCount_other: '{{count}} 个合集',
  clusterEmpty: '创建合集后，可在这里查看数据',
  clusterMetric: {
    follows: '关注',
    elements: '元素',
  },
  metric: {
    views: '浏览',
    saves: '收藏',
    downloads: '下载',
    shares: '分享',
    comments: '评论',
    followers: '粉丝',
    clusters: '合集',
    clusterFollows: '合集关注',
  },
}
