import {ScrollView} from 'react-native'
import type {Subcluster} from '@/data/repositories/records/clusters'
import {createStyles} from '@/platform/theme'
import {SubClusterCard} from './SubClusterCard'

type SubClusterRowProps = {
  subClusters: readonly Subcluster[]
  onPress?: (cluster: Subcluster) => void
}

export function SubClusterRow({subClusters, onPress}: SubClusterRowProps) {
  const styles = useStyles()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.cards}
    >
      {subClusters.map(subCluster => (
        <SubClusterCard
          key={subCluster.id}
          cluster={subCluster}
          onPress={() => onPress?.(subCluster)}
        />
      ))}
    </ScrollView>
  )
}

const useStyles = createStyles(({spacing}) => ({
  row: {marginBottom: -spacing.md},
  cards: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    // Room for the shadows, which the row would cut.
    paddingVertical: spacing.xl,
  },
}))
