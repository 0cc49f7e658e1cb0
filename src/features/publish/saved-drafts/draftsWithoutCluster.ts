import {useClusterStore} from '@/data/repositories/clusterStore'
import {replaceDrafts, type SavedDraft, savedDrafts} from './savedDrafts'

// What is posted to a collection that the user has deleted, nobody would ever see. It is for the profile then.

useClusterStore.subscribe(() => {
  const {deletedClusterIds} = useClusterStore.getState()
  if (deletedClusterIds.length === 0) return
  const hasLostCluster = ({target}: SavedDraft) =>
    target.type === 'cluster' && deletedClusterIds.includes(target.clusterId)
  const drafts = savedDrafts()
  if (!drafts.some(hasLostCluster)) return
  replaceDrafts(
    drafts.map(draft => (hasLostCluster(draft) ? {...draft, target: {type: 'profile'}} : draft)),
  )
})
