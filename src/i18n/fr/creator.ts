import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: '{{count}} dernier jour',
  lastDays_other: '{{count}} derniers jours',
  total: '{{formatted}} au total',
  daily: 'Par jour',
  peak: 'Pic : {{formatted}}',
  topElements: 'Meilleurs éléments',
  elementCount_one: '{{count}} élément',
  elementCount_other: '{{count}} éléments',
  empty: 'Importez des éléments pour voir leurs statistiques ici',
  topClusters: 'Meilleures collections',
  clusterCount_one: '{{count}} collection',
  clusterCount_other: '{{count}} collections',
  clusterEmpty: 'Créez des collections pour voir leurs statistiques ici',
  clusterMetric: {
    follows: 'Abonnés',
    elements: 'Éléments',
  },
  metric: {
    views: 'Vues',
    saves: 'Enregistrés',
    downloads: 'Téléchargés',
    shares: 'Partagés',
    comments: 'Commentaires',
    followers: 'Abonnés',
    clusters: 'Collections',
    clusterFollows: 'Abonnés aux collections',
  },
}
