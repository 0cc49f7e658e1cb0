import {useEffect, useState} from 'react'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {confirmFollow} from '@/data/repositories/useFollowWishes'
import {useFollowClusters} from '../../useFollowClusters'

/** For the page of a collection, which knows better than any list whether it is followed. */
export function useFollowCluster({id, isFollowed}: ClusterDetailsInfo) {
  const {withWish, toggleFollow} = useFollowClusters()
  const [isChanging, setChanging] = useState(false)
  useEffect(() => confirmFollow({id, isFollowed}), [id, isFollowed])

  return {
    ...withWish({id, isFollowed}),
    isChanging,
    async toggleFollow() {
      setChanging(true)
      await toggleFollow({id, isFollowed})
      setChanging(false)
    },
  }
}
