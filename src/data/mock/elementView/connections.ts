import type {ConnectedCluster} from '@/data/repositories/records/clusters'
import type {UserConnection} from '@/data/repositories/records/users'
import {isClusterFollowed} from '../clusters/clusterDetails'
import {registerPublicCluster} from '../clusters/publicClusters'
import {introduce, OFFICIAL_ACCOUNT, OTHER_USERS, userIdOf} from '../people'
import {AVATARS} from '../pictures'
import {isUserFollowed} from '../profiles/relations'
import {SEED_POOL, seedFrom} from '../seeds'
import {mockStringHash} from '../stringHash'

const USERNAMES = [
  'mira.holm',
  'theo',
  'saskia.v',
  'odette',
  'jonasweber',
  'lumi',
  'rafael.ortiz',
  'bea',
]
const CLUSTER_NAMES = [
  'Inspo',
  'Moodboard',
  'Textures',
  'Spaces',
  'Palette',
  'Archive',
  'References',
  'Light',
  'Forms',
  'Type',
]

const connectionHash = (elementId: string) => mockStringHash(`${elementId}:connections`)

/** Who else saved an element: nobody for one in four. */
export function mockConnectionProfiles(elementId: string): UserConnection[] {
  const hash = connectionHash(elementId)
  if (hash % 4 === 0) return []

  const isOfficialFirst = hash % 5 === 1
  return Array.from({length: 1 + (hash % 23)}, (_, place) =>
    place === 0 && isOfficialFirst
      ? {...OFFICIAL_ACCOUNT, isFollowed: isUserFollowed(OFFICIAL_ACCOUNT.id)}
      : connectionAt(hash, place),
  )
}

function connectionAt(hash: number, place: number): UserConnection {
  const known = place < 3 ? OTHER_USERS[(hash + place) % 3] : undefined
  const name = USERNAMES[(hash + place) % USERNAMES.length] ?? ''
  const username = known?.username ?? (place >= 11 ? name + place : name)
  const id = known?.id ?? userIdOf(username)
  const appearance = {
    avatar: place < 3 ? (AVATARS[(hash + place) % 4] ?? null) : null,
    isVerified: false,
  }
  introduce(id, appearance)
  return {
    id,
    name: known?.fullName ?? username,
    username,
    ...appearance,
    isFollowed: isUserFollowed(id),
  }
}

export type OwnedConnectedCluster = ConnectedCluster & {ownerId: string}

/** The collections they saved it to. */
export function mockConnectionClusters(elementId: string): OwnedConnectedCluster[] {
  const hash = connectionHash(elementId)
  return mockConnectionProfiles(elementId)
    .slice(0, 1 + (hash % 6))
    .map(({id: ownerId, username: ownerUsername}, place) => {
      const id = `${elementId}-conn-cluster-${place}`
      const name = CLUSTER_NAMES[(hash + place) % CLUSTER_NAMES.length] ?? ''
      const elementCount = 4 + ((hash >>> (place + 1)) % 60)
      const cover = seedFrom(SEED_POOL, hash + 7 * place).image
      registerPublicCluster(id, {name, ownerUsername, ownerId, elementCount, cover})
      const isFollowed = isClusterFollowed(id)
      return {id, name, elementCount, cover, isPinned: false, ownerUsername, ownerId, isFollowed}
    })
}
