import type {
  SearchClusterResult,
  SearchStarter,
  SearchUserResult,
} from '@/data/repositories/records/search'
import {registerPublicCluster} from '../clusters/publicClusters'
import {userIdOf} from '../people'
import {AVATARS} from '../pictures'
import {SEEDS, seedFrom} from '../seeds'

const pictureOf = (seed: number) => seedFrom(SEEDS, seed).image

export const STARTERS: SearchStarter[] = [
  starter('starter-1', '2002 Prada Runway', 'Fashion references', 0),
  starter('starter-2', 'Ink dropped into water', 'Capture references', 5),
  starter('starter-3', 'Silver ring stack', 'Jewelry styling', 9),
]

function starter(id: string, term: string, secondaryText: string, seed: number): SearchStarter {
  return {id, searchTerm: term, primaryText: term, secondaryText, coverImage: pictureOf(seed)}
}

/** Each keyword with the positions of the seeds that it finds. */
export const KEYWORDS: readonly (readonly [keyword: string, seeds: readonly number[]])[] = [
  ['prada', [0, 2, 6, 12]],
  ['runway', [0, 6, 12, 13]],
  ['fashion', [0, 2, 6, 8, 12, 13, 15]],
  ['ink', [5, 7, 14]],
  ['water', [5, 14, 3]],
  ['silver', [9, 11, 17]],
  ['ring', [9, 11]],
  ['jewelry', [9, 11, 17]],
  ['portrait', [1, 4, 10, 16]],
  ['charcoal', [4, 10, 16]],
  ['pattern', [2, 8, 13, 15]],
  ['interior', [3, 7, 14, 17]],
  ['lamp', [3, 7, 17]],
  ['chair', [3, 14]],
  ['poster', [1, 5, 8, 10]],
  ['typography', [1, 8, 10]],
]

export const SEARCH_USERS: SearchUserResult[] = [
  user('spaces', 'Spaces', AVATARS[1], true),
  user('shop', 'Shop', AVATARS[2], true),
  user('studio', 'Studio', AVATARS[3], false),
  user('maralindqvist', 'Mara Lindqvist', AVATARS[0], true),
  user('anouk', 'Anouk', AVATARS[2], true),
  user('felix', 'Felix', AVATARS[1], true),
  user('juno27', 'Juno', undefined, false),
]

function user(
  username: string,
  name: string,
  avatar: number | undefined,
  isVerified: boolean,
): SearchUserResult {
  const face = avatar === undefined ? {} : {avatar}
  return {id: userIdOf(username), username, name, ...face, isVerified}
}

type SearchCluster = SearchClusterResult & {keywords: string[]}

export const SEARCH_CLUSTERS: SearchCluster[] = [
  cluster(1, 'Runway archive', 'studio', 142, 0, ['prada', 'runway', 'fashion']),
  cluster(2, 'Ink & water', 'spaces', 38, 5, ['ink', 'water']),
  cluster(3, 'Silverware', 'shop', 57, 9, ['silver', 'ring', 'jewelry']),
  cluster(4, 'Charcoal portraits', 'maralindqvist', 64, 4, ['portrait', 'charcoal']),
  cluster(5, 'Lit by Lamps Only', 'spaces', 79, 3, ['lamp', 'interior', 'chair']),
  cluster(6, 'Patterns', 'anouk', 211, 2, ['pattern', 'fashion']),
  cluster(7, 'Type specimens', 'felix', 96, 1, ['poster', 'typography']),
]

function cluster(
  number: number,
  name: string,
  ownerUsername: string,
  elementCount: number,
  seed: number,
  keywords: string[],
): SearchCluster {
  const id = `search-c-${number}`
  const cover = pictureOf(seed)
  registerPublicCluster(id, {name, ownerUsername, elementCount, cover})
  return {id, name, ownerUsername, elementCount, cover, keywords}
}
