import {useTranslation} from 'react-i18next'
import {ScrollView, View} from 'react-native'
import type {ClusterDetailsInfo, Subcluster} from '@/data/repositories/records/clusters'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {UnfoldingText} from '@/ui/unfolding-text'
import {ClusterTitle} from './ClusterTitle'
import {Owner, OwnerToCome} from './Owner'
import {SubClusterCard} from './SubClusterCard'
import {useFollowCluster} from './useFollowCluster'

type UserClusterHeaderProps = {
  cluster: ClusterDetailsInfo
  subClusters?: readonly Subcluster[]
  parentClusterName?: string
  onOwnerPress: () => void
  onParentPress?: () => void
  onSubClusterPress?: (cluster: Subcluster) => void
}

/** Stands above a collection's elements and scrolls with them. */
export function UserClusterHeader({
  cluster,
  subClusters = [],
  parentClusterName,
  onOwnerPress,
  onParentPress,
  onSubClusterPress,
}: UserClusterHeaderProps) {
  const styles = useStyles()
  const description = cluster.description.trim()

  return (
    <View style={styles.header}>
      <View style={styles.about}>
        <ClusterTitle
          name={cluster.name}
          parentName={parentClusterName}
          onParentPress={onParentPress}
        />
        <Owner cluster={cluster} onPress={onOwnerPress} />
        {description !== '' && <UnfoldingText text={description} />}
        {!cluster.canEdit && <FollowButton cluster={cluster} />}
      </View>
      {subClusters.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.subClusters}
          contentContainerStyle={styles.subClusterRow}
        >
          {subClusters.map(subCluster => (
            <SubClusterCard
              key={subCluster.id}
              cluster={subCluster}
              onPress={() => onSubClusterPress?.(subCluster)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  )
}

type HeaderToComeProps = {name?: string; parentClusterName?: string}

/** The same header while no more than the names are known. */
export function HeaderToCome({name = ' ', parentClusterName}: HeaderToComeProps) {
  const styles = useStyles()
  return (
    <View style={[styles.header, styles.about]}>
      <ClusterTitle name={name} parentName={parentClusterName} />
      <OwnerToCome />
    </View>
  )
}

function FollowButton({cluster}: {cluster: ClusterDetailsInfo}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {isFollowed, isChanging, toggleFollow} = useFollowCluster(cluster)
  return (
    <Button
      text={t(isFollowed ? 'common.following' : 'common.follow')}
      variant={isFollowed ? 'outline' : 'primary'}
      size="regular"
      fitContent
      loading={isChanging}
      onPress={toggleFollow}
      style={styles.follow}
    />
  )
}

const useStyles = createStyles(({spacing}) => ({
  header: {paddingTop: spacing.md, paddingBottom: spacing.lg},
  about: {alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.md},
  follow: {minWidth: 112},
  subClusters: {marginBottom: -spacing.md},
  subClusterRow: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    // Room for the shadows, which the row would cut.
    paddingVertical: spacing.xl,
  },
}))
