import {useEffect, useState} from 'react'
import type {PinnedCommunity} from '@/data/repositories/pinned-communities/catalog'
import {searchCommunities} from '@/data/repositories/pinned-communities/pinnedCommunities'
import {includesInAnyCase} from '@/platform/letterCase'

const TYPING_PAUSE_MS = 250

type Answer = {keyword: string; communities: readonly PinnedCommunity[]}

/** Those known here by that name at once, then those that the service finds. */
export function useFoundCommunities(keyword: string, known: readonly PinnedCommunity[]) {
  const [answer, setAnswer] = useState<Answer | null>(null)

  useEffect(() => {
    if (!keyword) return
    let isWanted = true
    const timer = setTimeout(async () => {
      const communities = await searchCommunities(keyword.toLowerCase())
      if (isWanted && communities) setAnswer({keyword, communities})
    }, TYPING_PAUSE_MS)
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [keyword])

  if (answer?.keyword === keyword) return answer.communities
  return known.filter(({name}) => includesInAnyCase(name, keyword))
}
