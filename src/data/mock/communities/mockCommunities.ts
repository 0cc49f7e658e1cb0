import {mockAssetUrl} from '@/data/repositories/assetAddress'
import type {Community, CommunityFields} from '@/data/repositories/records/communities'
import {ME, OTHER_USERS} from '../people'
import {mocks, slides} from '../pictures'
import {CAMPING_COMMUNITY, FILM_COMMUNITY, OUTFIT_COMMUNITY, communityIdOf} from './communityIds'
import {communityUser, memberCountOf, openRoster} from './members'
import {communityPostCount} from './posts'

const [INES, TOMAS, OLIVE] = OTHER_USERS

const communities = new Map<string, Community>(
  [
    newCommunity(FILM_COMMUNITY, {
      name: '胶片摄影',
      description: '只分享用胶片拍下的照片。',
      rules: '请注明相机和胶卷型号。\n不要发布数码仿胶片的作品。',
      memberCount: 128,
      coverUrl: mockAssetUrl(slides[2]),
      owner: communityUser(INES.id),
    }),
    newCommunity(CAMPING_COMMUNITY, {
      name: '露营装备',
      description: '帐篷、炉具、天幕，出发前的一切。',
      memberCount: 64,
      coverUrl: mockAssetUrl(mocks[6]),
      owner: communityUser(TOMAS.id),
    }),
    newCommunity(OUTFIT_COMMUNITY, {
      name: '每日穿搭',
      memberCount: 256,
      coverUrl: mockAssetUrl(slides[0]),
      owner: communityUser(OLIVE.id),
    }),
  ].map(community => [community.id, community]),
)
// In the order of joining.
let joinedIds: string[] = []

function newCommunity(id: string, facts: Partial<Community>): Community {
  return {
    id,
    name: '',
    description: null,
    rules: null,
    avatarUrl: null,
    coverUrl: null,
    memberCount: 0,
    postCount: 0,
    viewerIsMember: false,
    viewerIsBanned: false,
    viewerIsOwner: false,
    owner: null,
    ...facts,
  }
}

/** Always a copy, with members, posts and the user's own name as they are now. */
export function getMockCommunity(id: string): Community | null {
  const community = communities.get(id)
  if (!community) return null
  const {memberCount, viewerIsOwner, owner} = community
  return {
    ...community,
    owner: viewerIsOwner ? communityUser(ME.id) : owner,
    memberCount: memberCountOf(id) ?? memberCount,
    postCount: communityPostCount(id),
  }
}

/** The joined ones first, each group by its number of members. */
export function listMockCommunities(search = ''): Community[] {
  const keyword = search.trim().toLowerCase()
  return [...communities.keys()]
    .flatMap(id => getMockCommunity(id) ?? [])
    .filter(({name}) => name.toLowerCase().includes(keyword))
    .sort(
      (a, b) =>
        Number(b.viewerIsMember) - Number(a.viewerIsMember) || b.memberCount - a.memberCount,
    )
}

export function listJoinedCommunities(): Community[] {
  return joinedIds.flatMap(id => getMockCommunity(id) ?? [])
}

export function joinMockCommunity(id: string): Community | null {
  const community = communities.get(id)
  if (community && !community.viewerIsMember) {
    change(community, {viewerIsMember: true, memberCount: community.memberCount + 1})
    joinedIds = [...joinedIds, id]
  }
  return getMockCommunity(id)
}

export function leaveMockCommunity(id: string): Community | null {
  const community = communities.get(id)
  if (community?.viewerIsMember) {
    change(community, {viewerIsMember: false, memberCount: Math.max(0, community.memberCount - 1)})
    joinedIds = joinedIds.filter(joinedId => joinedId !== id)
  }
  return getMockCommunity(id)
}

/** For a new user, who runs none of them either. */
export function leaveAllMockCommunities() {
  joinedIds.forEach(leaveMockCommunity)
  for (const community of communities.values()) change(community, {viewerIsOwner: false})
}

export function createMockCommunity(fields: CommunityFields): Community {
  const community = newCommunity(communityIdOf(communities.size + 1), {
    ...fields,
    memberCount: 1,
    viewerIsMember: true,
    viewerIsOwner: true,
    owner: communityUser(ME.id),
  })
  communities.set(community.id, community)
  openRoster(community.id)
  joinedIds = [...joinedIds, community.id]
  return {...community}
}

export function updateMockCommunity(id: string, changes: Partial<Community>): Community {
  const community = communities.get(id)
  if (!community) throw new Error('mock: no such community')
  change(community, changes)
  return getMockCommunity(id) ?? community
}

function change(community: Community, changes: Partial<Community>) {
  communities.set(community.id, {...community, ...changes})
}
