import type {Texts} from '../texts'

export const creator: Texts['creator'] = {
  lastDays_one: 'Letzter {{count}} Tag',
  lastDays_other: 'Letzte {{count}} Tage',
  total: '{{formatted}} gesamt',
  daily: 'Täglich',
  peak: 'Höchstwert {{formatted}}',
  topElements: 'Top-Elemente',
  elementCount_one: '{{count}} Element',
  elementCount_other: '{{count}} Elemente',
  empty: 'Lade Elemente hoch, um hier ihre Statistik zu sehen',
  topClusters: 'Top-Sammlungen',
  clusterCount_one: '{{count}} Sammlung',
  clusterCount_other: '{{count}} Sammlungen',
  clusterEmpty: 'Erstelle Sammlungen, um hier ihre Statistik zu sehen',
  clusterMetric: {
    follows: 'Follower',
    elements: 'Elemente',
  },
  metric: {
    views: 'Aufrufe',
    saves: 'Gespeichert',
    downloads: 'Downloads',
    shares: 'Geteilt',
    comments: 'Kommentare',
    followers: 'Follower',
    clusters: 'Sammlungen',
    clusterFollows: 'Sammlungs-Follower',
  },
}
