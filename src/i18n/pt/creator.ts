import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: 'Último {{count}} dia',
  lastDays_other: 'Últimos {{count}} dias',
  total: '{{formatted}} no total',
  daily: 'Por dia',
  peak: 'Pico {{formatted}}',
  topElements: 'Principais elementos',
  elementCount_one: '{{count}} elemento',
  elementCount_other: '{{count}} elementos',
  empty: 'Envie elementos para ver as estatísticas aqui',
  topClusters: 'Principais coleções',
  clusterCount_one: '{{count}} coleção',
  clusterCount_other: '{{count}} coleções',
  clusterEmpty: 'Crie coleções para ver as estatísticas aqui',
  clusterMetric: {
    follows: 'Seguidores',
    elements: 'Elementos',
  },
  metric: {
    views: 'Visualizações',
    saves: 'Salvos',
    downloads: 'Downloads',
    shares: 'Compartilhados',
    comments: 'Comentários',
    followers: 'Seguidores',
    clusters: 'Coleções',
    clusterFollows: 'Seguidores das coleções',
  },
}
