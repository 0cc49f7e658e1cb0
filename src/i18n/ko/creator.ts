import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: '지난 {{count}}일',
  lastDays_other: '지난 {{count}}일',
  total: '누적 {{formatted}}',
  daily: '일별',
  peak: '최고 {{formatted}}',
  topElements: '인기 요소',
  elementCount_one: '요소 {{count}}개',
  elementCount_other: '요소 {{count}}개',
  empty: '요소를 업로드하면 여기에서 통계를 볼 수 있습니다',
  topClusters: '인기 컬렉션',
  clusterCount_one: '컬렉션 {{count}}개',
  clusterCount_other: '컬렉션 {{count}}개',
  clusterEmpty: '컬렉션을 만들면 여기에서 통계를 볼 수 있습니다',
  clusterMetric: {
    follows: '팔로우',
    elements: '요소',
  },
  metric: {
    views: '조회',
    saves: '저장',
    downloads: '다운로드',
    shares: '공유',
    comments: '댓글',
    followers: '팔로워',
    clusters: '컬렉션',
    clusterFollows: '컬렉션 팔로우',
  },
}
