import {FOR_YOU_FEED_PAGE_SIZE} from '@/data/client/pageSizes'
import {feedElementAt} from './clusters/listedClusters'
import {registerPublicCluster} from './clusters/publicClusters'
import {toElement} from './elements'
import {ME, OTHER_USERS, type MockUser} from './people'
import {SEEDS, seedFrom, type MockSeed} from './seeds'

export type SeedTileRef = {id: string; seed: MockSeed}

export type MockFeedSession = {
  id: string
  user: MockUser
  ageMs: number
  cluster: {id: string; name: string} | null
  tiles: SeedTileRef[]
}

/** The For You feed never ends: each page turns the seeds a little further. */
export function forYouPage(page: number, length = SEEDS.length) {
  const tiles = Array.from({length}, (_, index) =>
    index % 6 === 4
      ? feedElementAt(7 * page + Math.floor(index / 6))
      : {id: `foryou-${page}-${index}`, seed: seedFrom(SEEDS, index + 7 * page + turnOf(index))},
  )
  return {tiles, nextCursor: String(page + 1)}
}

/** Only the canvas asks for longer pages than feeds. Its nine columns would show two seeds each. */
function turnOf(index: number) {
  return Math.max(0, Math.floor((index - FOR_YOU_FEED_PAGE_SIZE) / 9))
}

const HOUR_MS = 3_600_000
const DAY_MS = 24 * HOUR_MS
const [INES, TOMAS, OLIVE] = OTHER_USERS

const FIRST_SESSIONS = [
  {user: ME, ageMs: 9 * DAY_MS, clusterName: 'h h x g j', seeds: [12]},
  {user: ME, ageMs: 10 * DAY_MS, clusterName: null, seeds: [1, 5]},
  {user: INES, ageMs: 3 * HOUR_MS, clusterName: 'Interiors', seeds: [3, 7, 11]},
]
const LAST_SESSIONS = [
  {user: TOMAS, ageMs: 2 * DAY_MS, clusterName: null, seeds: [6]},
  {user: OLIVE, ageMs: 14 * DAY_MS, clusterName: 'Archive', seeds: [9, 13]},
]

export function followingPage(page: number) {
  const sessions = (page === 0 ? FIRST_SESSIONS : LAST_SESSIONS).map(
    ({user, ageMs, clusterName, seeds}, position): MockFeedSession => {
      const id = `following-${page}-${position}`
      const tiles = seeds.map((seed, k) => ({id: `${id}-el-${k}`, seed: seedFrom(SEEDS, seed)}))
      for (const tile of tiles) toElement(tile.seed, tile.id)
      if (clusterName === null) return {id, user, ageMs, cluster: null, tiles}

      const cluster = {id: `${id}-cluster`, name: clusterName}
      registerPublicCluster(cluster.id, {
        name: clusterName,
        ownerUsername: user.username,
        ownerId: user.id,
        elementCount: 24,
        cover: tiles[0]?.seed.image,
      })
      return {id, user, ageMs, cluster, tiles}
    },
  )
  return {sessions, nextCursor: page === 0 ? '1' : null}
}

// The app shows this feed from its own memory after a start, without asking for it again.
followingPage(0)
followingPage(1)
