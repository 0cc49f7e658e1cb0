import {useCallback} from 'react'
import type {CommunityMember} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {usePages} from '@/data/repositories/usePages'

export type MembersMode = 'members' | 'bans'
export type MemberRow = Pick<CommunityMember, 'user' | 'isOwner'>

/** The members of a community page by page, or at once those whom it has banned. */
export function useMembers(communityId: string, mode: MembersMode) {
  const readPage = useCallback(
    async (cursor: string | null) => {
      const {communities} = repositories
      if (mode !== 'bans') return communities.listMembers(communityId, cursor)
      const bans = await communities.listBans(communityId)
      return {items: bans.map(({user}) => ({user, isOwner: false})), nextCursor: null}
    },
    [communityId, mode],
  )
  return usePages<MemberRow>(readPage, userIdOf)
}

const userIdOf = ({user}: MemberRow) => user.id
