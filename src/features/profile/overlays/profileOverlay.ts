import type {ClusterSummary} from '@/data/repositories/records/clusters'

/** What lies over a profile: one thing at a time. */
export type ProfileOverlay =
  | 'search'
  | 'share'
  | 'menu'
  | 'create'
  | 'newCollection'
  | {menuOf: ClusterSummary}
