import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: '{{count}} ngày qua',
  lastDays_other: '{{count}} ngày qua',
  total: 'Tổng {{formatted}}',
  daily: 'Theo ngày',
  peak: 'Cao nhất {{formatted}}',
  topElements: 'Phần tử nổi bật',
  elementCount_one: '{{count}} phần tử',
  elementCount_other: '{{count}} phần tử',
  empty: 'Tải phần tử lên để xem thống kê tại đây',
  topClusters: 'Bộ sưu tập nổi bật',
  clusterCount_one: '{{count}} bộ sưu tập',
  clusterCount_other: '{{count}} bộ sưu tập',
  clusterEmpty: 'Tạo bộ sưu tập để xem thống kê tại đây',
  clusterMetric: {
    follows: 'Lượt theo dõi',
    elements: 'Phần tử',
  },
  metric: {
    views: 'Lượt xem',
    saves: 'Lượt lưu',
    downloads: 'Lượt tải xuống',
    shares: 'Lượt chia sẻ',
    comments: 'Bình luận',
    followers: 'Người theo dõi',
    clusters: 'Bộ sưu tập',
    clusterFollows: 'Lượt theo dõi bộ sưu tập',
  },
}
