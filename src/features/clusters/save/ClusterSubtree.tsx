import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {MoreIcon, PlusIcon} from '@/ui/icons'
import {ClusterRow} from './ClusterRow'
import {ROW_INSET, THUMBNAIL_SIZE} from './Row'

const INDENT = 44
/** More of them unfold on request. */
const FEW = 2

type ClusterSubtreeProps = {
  subclusters: readonly ClusterSummary[]
  isExpanded: boolean
  onExpand: () => void
  onSelect: (cluster: ClusterSummary) => void
  onCreate: () => void
}

/** The collections within a collection, hanging from its row. */
export function ClusterSubtree({
  subclusters,
  isExpanded,
  onExpand,
  onSelect,
  onCreate,
}: ClusterSubtreeProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const isFolded = !isExpanded && subclusters.length > FEW
  const icon = {size: 24, color: colors.secondary}

  return (
    <>
      {subclusters.slice(0, isFolded ? FEW : undefined).map((cluster, index) => (
        <TreeRow key={cluster.id} isFirst={index === 0}>
          <ClusterRow cluster={cluster} indent={INDENT} onPress={() => onSelect(cluster)} />
        </TreeRow>
      ))}
      <TreeRow isLast>
        {isFolded ? (
          <SubtreeActionRow
            title={t('cluster.more')}
            icon={<MoreIcon {...icon} />}
            onPress={onExpand}
          />
        ) : (
          <SubtreeActionRow
            title={t('cluster.createSubcluster')}
            icon={<PlusIcon {...icon} />}
            onPress={onCreate}
          />
        )}
      </TreeRow>
    </>
  )
}

type TreeRowProps = {isFirst?: boolean; isLast?: boolean; children: ReactNode}

/** Draws the branch that leads to a row, and the trunk as far as the next one. */
function TreeRow({isFirst = false, isLast = false, children}: TreeRowProps) {
  const styles = useStyles()
  return (
    <View>
      <View style={[styles.trunk, isFirst && styles.root, isLast && styles.trunkEnd]} />
      <View style={styles.elbow} />
      {children}
    </View>
  )
}

type SubtreeActionRowProps = {title: string; icon: ReactNode; onPress: () => void}

function SubtreeActionRow({title, icon, onPress}: SubtreeActionRowProps) {
  const styles = useStyles()
  return (
    <CustomPressable accessibilityLabel={title} onPress={onPress} style={styles.action}>
      <View style={styles.tile}>{icon}</View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </CustomPressable>
  )
}

const LINE_WIDTH = 2
const ELBOW_RADIUS = 10
const TRUNK_LEFT = ROW_INSET + THUMBNAIL_SIZE / 2 - LINE_WIDTH / 2

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  trunk: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: TRUNK_LEFT,
    width: LINE_WIDTH,
    backgroundColor: colors.sheetElevated,
  },
  /** From just below the thumbnail that it grows out of. */
  root: {top: -6},
  trunkEnd: {bottom: '50%', marginBottom: ELBOW_RADIUS},
  elbow: {
    position: 'absolute',
    top: 0,
    left: TRUNK_LEFT,
    width: ROW_INSET + INDENT - TRUNK_LEFT - spacing.xxs,
    height: '50%',
    borderLeftWidth: LINE_WIDTH,
    borderBottomWidth: LINE_WIDTH,
    borderBottomLeftRadius: ELBOW_RADIUS,
    borderColor: colors.sheetElevated,
  },
  action: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingLeft: ROW_INSET + INDENT,
    paddingRight: ROW_INSET,
  },
  tile: {
    width: THUMBNAIL_SIZE,
    height: THUMBNAIL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.xxs,
    backgroundColor: colors.sheetElevated,
  },
  title: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
}))
