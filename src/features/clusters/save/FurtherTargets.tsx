import {StyleSheet} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {includesInAnyCase} from '@/platform/letterCase'
import {LogoSpinner} from '@/ui/buttons'
import {LoadErrorState} from '@/ui/chrome'
import {useTypedSearch} from '@/ui/lists'
import {ClusterRow} from './ClusterRow'
import {NoSuchCollection} from './TargetList'

type FurtherTargetsProps = {
  term: string
  /** Those of that name that stand above. */
  listed: readonly ClusterSummary[]
  isTarget: (cluster: ClusterSummary) => boolean
  onSelect: (cluster: ClusterSummary) => void
}

async function findCollections(term: string): Promise<readonly ClusterSummary[]> {
  return term ? repositories.profile.searchCollections(null, term) : []
}

/** Collections that are not among those listed at once: the service finds them by name. */
export function FurtherTargets({term, listed, isTarget, onSelect}: FurtherTargetsProps) {
  const {found, isSearching, hasFailed, retry} = useTypedSearch(term, findCollections)
  if (!term) return null

  const others = found?.filter(
    cluster =>
      isTarget(cluster) &&
      includesInAnyCase(cluster.name, term) &&
      !listed.some(({id}) => id === cluster.id),
  )
  if (others?.length) {
    return others.map(cluster => (
      <ClusterRow key={cluster.id} cluster={cluster} onPress={() => onSelect(cluster)} />
    ))
  }
  if (isSearching) return <LogoSpinner style={styles.spinner} />
  if (hasFailed) return <LoadErrorState onRetry={retry} style={styles.failure} />
  return listed.length === 0 && <NoSuchCollection />
}

const styles = StyleSheet.create({
  spinner: {alignSelf: 'center', margin: 16},
  /** Pages are darker than sheets. */
  failure: {backgroundColor: 'transparent'},
})
