import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: 'Último {{count}} día',
  lastDays_other: 'Últimos {{count}} días',
  total: '{{formatted}} en total',
  daily: 'Por día',
  peak: 'Máximo {{formatted}}',
  topElements: 'Elementos destacados',
  elementCount_one: '{{count}} elemento',
  elementCount_other: '{{count}} elementos',
  empty: 'Sube elementos para ver aquí sus estadísticas',
  topClusters: 'Colecciones destacadas',
  clusterCount_one: '{{count}} colección',
  clusterCount_other: '{{count}} colecciones',
  clusterEmpty: 'Crea colecciones para ver aquí sus estadísticas',
  clusterMetric: {
    follows: 'Seguidores',
    elements: 'Elementos',
  },
  metric: {
    views: 'Visualizaciones',
    saves: 'Guardados',
    downloads: 'Descargas',
    shares: 'Compartidos',
    comments: 'Comentarios',
    followers: 'Seguidores',
    clusters: 'Colecciones',
    clusterFollows: 'Seguidores de colecciones',
  },
}
