import {useCallback} from 'react'
import type {ActivityFilter} from '@/data/repositories/contracts/ActivityRepository'
import type {ActivityItem} from '@/data/repositories/records/activity'
import {repositories} from '@/data/repositories/repositories'
import {usePages} from '@/data/repositories/usePages'

const idOf = ({id}: ActivityItem) => id

/** What others did, newest first. */
export function useActivityPage(filter: ActivityFilter) {
  const readPage = useCallback(
    (cursor: string | null) => repositories.activity.getActivityPage(filter, cursor),
    [filter],
  )
  return usePages(readPage, idOf)
}
