import type {
  CommunityBan,
  CommunityMember,
  CommunityUser,
} from '@/data/repositories/records/communities'
import {imageUrlOf} from '../graphql/imageUrlOf'
import {ME, OTHER_USERS} from '../people'
import {mockProfileDetails} from '../profiles/profiles'
import {publishGreeting, removeFromCommunity} from './posts'

type Membership = {userId: string; since: number}
type Roster = {members: Membership[]; bans: Membership[]}

const ARRIVAL_PAUSE_MS = 4_000

/** Of the communities that the user has founded: nobody sees the members of others. */
const rosters = new Map<string, Roster>()

/** People find a new community one after the other, and each brings a post. */
export function openRoster(communityId: string) {
  const now = Date.now()
  const round = rosters.size
  const guests = OTHER_USERS.map(({id}, place) => ({
    userId: id,
    since: now + (place + 1) * ARRIVAL_PAUSE_MS,
  }))
  rosters.set(communityId, {members: [{userId: ME.id, since: now}, ...guests], bans: []})
  for (const [place, {since}] of guests.entries())
    publishGreeting(communityId, {place, round, createdAt: since})
}

/** Undefined for the communities of others. */
export function memberCountOf(communityId: string): number | undefined {
  return rosters.has(communityId) ? presentIn(communityId).length : undefined
}

export function listMockMembers(communityId: string): CommunityMember[] {
  return presentIn(communityId).map(({userId, since}) => ({
    user: communityUser(userId),
    isOwner: userId === ME.id,
    joinedAt: new Date(since).toISOString(),
  }))
}

export function listMockBans(communityId: string): CommunityBan[] {
  const {bans = []} = rosters.get(communityId) ?? {}
  return bans.map(({userId, since}) => ({
    user: communityUser(userId),
    createdAt: new Date(since).toISOString(),
  }))
}

export function kickMockMember(communityId: string, userId: string) {
  const roster = rosters.get(communityId)
  if (roster) roster.members = without(roster.members, userId)
}

export function banMockMember(communityId: string, userId: string, removesPosts: boolean) {
  kickMockMember(communityId, userId)
  if (removesPosts)
    removeFromCommunity(post => post.communityId === communityId && post.ownerId === userId)
  const roster = rosters.get(communityId)
  if (roster) roster.bans = [...without(roster.bans, userId), {userId, since: Date.now()}]
}

export function unbanMockMember(communityId: string, userId: string) {
  const roster = rosters.get(communityId)
  if (roster) roster.bans = without(roster.bans, userId)
}

export function communityUser(userId: string): CommunityUser {
  const {id, username, name, avatar} = mockProfileDetails(userId)
  return {id, username, fullName: name, avatarUrl: imageUrlOf(avatar)}
}

function presentIn(communityId: string): Membership[] {
  const {members = []} = rosters.get(communityId) ?? {}
  return members.filter(({since}) => since <= Date.now())
}

function without(memberships: Membership[], userId: string): Membership[] {
  return memberships.filter(membership => membership.userId !== userId)
}
