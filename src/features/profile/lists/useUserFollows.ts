import {useMemo} from 'react'
import {type PagedField, usePagedField} from '@/data/client/lists/usePagedField'
import {GetFollowersDocument, GetFollowingDocument, type UserFollow} from '@/data/operations/social'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {mapConnection} from '@/data/repositories/mappers/users'
import type {UserConnection} from '@/data/repositories/records/users'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'

const PAGE_SIZE = 20

type UserFollowsQuery = {
  /** Nothing is asked without it. */
  userId: string | null | undefined
  /** Nothing is asked while true. */
  skip?: boolean
  pageSize?: number
  searchTerm?: string
}

export type ConnectionList = PagedField<UserFollow> & {
  connections: readonly UserConnection[]
}

/** The people who follow a user. */
export function useFollowers({userId, searchTerm = '', ...query}: UserFollowsQuery) {
  const {viewerId, pause, options} = useFollowQuery(userId, query)
  const variables = {
    followeeId: userId ?? '',
    userId: viewerId,
    followerSearchTerm: searchTerm.trim() || undefined,
  }
  const list = usePagedField(GetFollowersDocument, 'userFollows', {variables, pause}, options)
  return useConnections(list, 'follower')
}

/** The people whom a user follows. */
export function useFollowing({userId, searchTerm = '', ...query}: UserFollowsQuery) {
  const {viewerId, pause, options} = useFollowQuery(userId, query)
  const variables = {
    followerId: userId ?? '',
    userId: viewerId,
    followeeSearchTerm: searchTerm.trim() || undefined,
  }
  const list = usePagedField(GetFollowingDocument, 'userFollows', {variables, pause}, options)
  return useConnections(list, 'followee')
}

function useFollowQuery(
  userId: UserFollowsQuery['userId'],
  {skip = false, pageSize = PAGE_SIZE}: Pick<UserFollowsQuery, 'skip' | 'pageSize'>,
) {
  const viewerId = useCurrentUser()?.id ?? ''
  return {viewerId, pause: skip || !userId || !viewerId, options: {pageSize, getItemKey}}
}

const getItemKey = ({followerId, followeeId}: UserFollow) => `${followerId} ${followeeId}`

function useConnections(
  list: PagedField<UserFollow>,
  side: 'follower' | 'followee',
): ConnectionList {
  const {items} = list
  const connections = useMemo(
    // Accounts that are gone leave their follows behind.
    () => mapReadable(items, follow => follow[side] && mapConnection(follow[side])),
    [items, side],
  )
  return {...list, connections}
}
