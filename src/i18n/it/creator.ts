import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: 'Ultimo {{count}} giorno',
  lastDays_other: 'Ultimi {{count}} giorni',
  total: '{{formatted}} in totale',
  daily: 'Al giorno',
  peak: 'Picco {{formatted}}',
  topElements: 'Migliori elementi',
  elementCount_one: '{{count}} elemento',
  elementCount_other: '{{count}} elementi',
  empty: 'Carica elementi per vedere qui le loro statistiche',
  topClusters: 'Migliori raccolte',
  clusterCount_one: '{{count}} raccolta',
  clusterCount_other: '{{count}} raccolte',
  clusterEmpty: 'Crea raccolte per vedere qui le loro statistiche',
  clusterMetric: {
    follows: 'Follower',
    elements: 'Elementi',
  },
  metric: {
    views: 'Visualizzazioni',
    saves: 'Salvataggi',
    downloads: 'Download',
    shares: 'Condivisioni',
    comments: 'Commenti',
    followers: 'Follower',
    clusters: 'Raccolte',
    clusterFollows: 'Follower delle raccolte',
  },
}
