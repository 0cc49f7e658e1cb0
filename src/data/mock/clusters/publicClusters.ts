export type PublicClusterInfo = {
  name: string
  ownerUsername: string
  /** Absent when the owner is known by name only. */
  ownerId?: string
  elementCount: number
  cover?: number
}

const publicClusters = new Map<string, PublicClusterInfo>()

/** Whoever invents somebody's cluster tells its facts here, so that opening it shows the same ones. */
export function registerPublicCluster(id: string, info: PublicClusterInfo) {
  publicClusters.set(id, info)
}

export function getPublicCluster(id: string): PublicClusterInfo | undefined {
  return publicClusters.get(id)
}
