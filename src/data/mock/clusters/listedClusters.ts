import {setMockElementOwner} from '../elements'
import {OTHER_USERS, userIdOf} from '../people'
import {SEED_POOL, SEEDS, seedFrom, type MockSeed} from '../seeds'
import {registerPublicCluster} from './publicClusters'

/** No cluster shows more invented elements than this, whatever number it reports. */
export const MAX_INVENTED_ELEMENTS = 90

const LISTED_CLUSTER_OWNERS: {username: string; id?: string}[] = [
  ...OTHER_USERS,
  {username: 'marlow'},
  {username: 'hana.iwata'},
  {username: 'leo.brandt'},
  {username: 'noor.haddad'},
]

const LISTED_CLUSTER_NAMES = [
  'Lit by Lamps Only',
  'Stoneware Studies',
  'Quiet Bedrooms',
  'Knit Season',
  'Objects in Timber',
  'Coastal Linen',
  'Glass on the Sill',
  'Tailoring Notes',
  'Off-White Rooms',
  'Shoe Rack Archive',
  'Brutalist Corners',
  'Ceramic Mornings',
  'Wool & Weather',
  'Hallway Light',
  'Studio Shelves',
  'Denim Diary',
  'Bath Rituals',
  'Small Chairs',
  'Evening Layers',
  'Kitchen Still Lifes',
  'Soft Tailoring',
  'Window Seats',
  'Rings and Things',
  'Pale Interiors',
]

const seedOffsets = new Map<string, number>()
const shownIndexes = listClusters()
export const LISTED_ELEMENT_POOL = takeTurns()

/** Registers the clusters and returns which of their elements are shown elsewhere, too. */
function listClusters() {
  return LISTED_CLUSTER_NAMES.map((name, created) => {
    const clusterId = `listed-${created}`
    const owner = LISTED_CLUSTER_OWNERS[created % LISTED_CLUSTER_OWNERS.length]
    const ownerUsername = owner?.username ?? ''
    const ownerId = owner?.id ?? userIdOf(ownerUsername)
    const elementCount = 12 + ((11 * created) % 30)
    registerPublicCluster(clusterId, {name, ownerUsername, ownerId, elementCount})
    seedOffsets.set(clusterId, 5 * created + 2)

    const indexes = Array.from({length: Math.min(elementCount, MAX_INVENTED_ELEMENTS)}, (_, i) => i)
    for (const index of indexes) setMockElementOwner(clusterElementId(clusterId, index), ownerId)

    const keptBack = [0, 2, 3 + (created % 4), created % 2 === 0 ? 9 : 0]
    return indexes.filter(index => !keptBack.includes(index))
  })
}

function takeTurns() {
  const deepest = Math.max(...shownIndexes.map(indexes => indexes.length))
  return Array.from({length: deepest}, (_, depth) =>
    shownIndexes.flatMap((indexes, created) => {
      const index = indexes[depth]
      return index === undefined ? [] : {clusterId: `listed-${created}`, index}
    }),
  ).flat()
}

/** The clusters take turns in the feed, with those elements whose pictures it shows nowhere else. */
export function feedElementAt(turn: number) {
  const created = turn % shownIndexes.length
  const clusterId = `listed-${created}`
  const indexes = (shownIndexes[created] ?? []).filter(
    index => !SEEDS.includes(clusterElementSeed(clusterId, index)),
  )
  const round = Math.floor(turn / shownIndexes.length)
  const index = indexes[round % indexes.length] ?? 0
  return {id: clusterElementId(clusterId, index), seed: clusterElementSeed(clusterId, index)}
}

export function clusterElementId(clusterId: string, index: number): string {
  return `${clusterId}-el-${index}`
}

export function clusterElementSeed(clusterId: string, index: number): MockSeed {
  return seedFrom(SEED_POOL, 3 * index + 1 + (seedOffsets.get(clusterId) ?? 0))
}

/** Newest first. */
export function getMockPresetClusterIds(): string[] {
  return [...seedOffsets.keys()].reverse()
}
