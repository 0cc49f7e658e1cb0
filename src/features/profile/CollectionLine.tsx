import {Text, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {createStyles} from '@/platform/theme'
import {CoverPicture} from '@/ui/elements'

type CollectionLineProps = {
  collection: Pick<ClusterSummary, 'name' | 'cover'>
  note: string
  /** Of the cover. */
  size: number
}

/** A collection's cover with two lines beside it. */
export function CollectionLine({collection: {name, cover}, note, size}: CollectionLineProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={[styles.cover, {width: size, height: size}]}>
        <CoverPicture cover={cover} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.note}>
          {note}
        </Text>
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.sm},
  cover: {borderRadius: borderRadius.sm, overflow: 'hidden', backgroundColor: colors.elevated},
  texts: {flex: 1, minWidth: 0},
  name: {...typography.regularPlus, color: colors.primary},
  note: {...typography.caption, color: colors.tertiary},
}))
