import {MOCK_ELEMENT_COUNT, MOCK_NEW_ACCOUNT} from '@/platform/config'

export type MockClusterMeta = {
  name: string
  description: string
  isPrivate: boolean
  isPinned: boolean
  /** A deleted cluster keeps its place, so that its id stays taken. */
  deleted: boolean
  /** How many elements its list is invented with. */
  initialCount: number
  parentId?: string
  coverUri?: string
}

export type OwnCluster = {id: string; meta: MockClusterMeta}

const MY_CLUSTER_ID = 'me-c-0'

// Oldest first: every listing runs the other way.
const ownClusters = new Map<string, MockClusterMeta>(MOCK_NEW_ACCOUNT ? [] : seededClusters())
let createdCount = 0

function seededClusters(): [string, MockClusterMeta][] {
  return [
    [MY_CLUSTER_ID, clusterOf({name: 'h h x g j', initialCount: MOCK_ELEMENT_COUNT ?? 10})],
    [`${MY_CLUSTER_ID}-s-2`, clusterOf({name: 'Mood', initialCount: 2, parentId: MY_CLUSTER_ID})],
    [
      `${MY_CLUSTER_ID}-s-1`,
      clusterOf({name: 'Details', initialCount: 3, parentId: MY_CLUSTER_ID}),
    ],
    [
      `${MY_CLUSTER_ID}-s-0`,
      clusterOf({name: 'Palette', initialCount: 4, parentId: MY_CLUSTER_ID}),
    ],
  ]
}

function clusterOf(facts: Partial<MockClusterMeta> & {name: string}): MockClusterMeta {
  return {
    description: '',
    isPrivate: false,
    isPinned: false,
    deleted: false,
    initialCount: 0,
    ...facts,
  }
}

export function ownClusterMeta(id: string): MockClusterMeta | undefined {
  return ownClusters.get(id)
}

export function isMyCluster(id: string): boolean {
  return ownClusters.get(id)?.deleted === false
}

export function mockClusterExists(id: string): boolean {
  return !ownClusters.get(id)?.deleted
}

export function getMyClusters(): OwnCluster[] {
  return liveClusters().filter(({meta}) => meta.parentId === undefined)
}

export function getMySubclusters(parentId: string): OwnCluster[] {
  return liveClusters().filter(({meta}) => meta.parentId === parentId)
}

/** Newest first, with sub-clusters. */
export function liveClusters(): OwnCluster[] {
  return [...ownClusters]
    .map(([id, meta]) => ({id, meta}))
    .filter(({meta}) => !meta.deleted)
    .reverse()
}

/** Taken as soon as the answer is made, so that two creations in flight get two ids. */
export function takeNextClusterId(): string {
  createdCount += 1
  return `me-new-${createdCount}`
}

export function addOwnCluster(
  id: string,
  facts: Pick<MockClusterMeta, 'name' | 'isPrivate' | 'parentId'>,
) {
  ownClusters.set(id, clusterOf(facts))
}

/** Other people's clusters stay as they are. */
export function changeOwnCluster(id: string, changes: Partial<MockClusterMeta>) {
  const meta = ownClusters.get(id)
  if (meta) ownClusters.set(id, {...meta, ...changes})
}
