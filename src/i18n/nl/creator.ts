import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: 'Afgelopen {{count}} dag',
  lastDays_other: 'Afgelopen {{count}} dagen',
  total: '{{formatted}} totaal',
  daily: 'Per dag',
  peak: 'Piek {{formatted}}',
  topElements: 'Topelementen',
  elementCount_one: '{{count}} element',
  elementCount_other: '{{count}} elementen',
  empty: 'Upload elementen om hier hun statistieken te zien',
  topClusters: 'Topcollecties',
  clusterCount_one: '{{count}} collectie',
  clusterCount_other: '{{count}} collecties',
  clusterEmpty: 'Maak collecties om hier hun statistieken te zien',
  clusterMetric: {
    follows: 'Volgers',
    elements: 'Elementen',
  },
  metric: {
    views: 'Weergaven',
    saves: 'Opgeslagen',
    downloads: 'Downloads',
    shares: 'Gedeeld',
    comments: 'Reacties',
    followers: 'Volgers',
    clusters: 'Collecties',
    clusterFollows: 'Volgers van collecties',
  },
}
