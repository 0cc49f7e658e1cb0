import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import type {ClusterDetailsInfo, Subcluster} from '@/data/repositories/records/clusters'
import {outOfReach} from '@/platform/accessibility'
import type {CollectionPreview} from '@/platform/pages/routeParams'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {UnfoldingText} from '@/ui/unfolding-text'
import {ClusterTitle} from './ClusterTitle'
import {Owner, OwnerToCome} from './Owner'
import {SubClusterRow} from './SubClusterRow'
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
        <SubClusterRow subClusters={subClusters} onPress={onSubClusterPress} />
      )}
    </View>
  )
}

type HeaderToComeProps = {preview?: CollectionPreview; parentClusterName?: string}

/** Of a collection that is on its way: as high as it will be, but for a description. */
export function HeaderToCome({preview = {}, parentClusterName}: HeaderToComeProps) {
  const styles = useStyles()
  const {name = ' ', isOwn, hasSubClusters} = preview
  return (
    <View style={styles.header}>
      <View style={styles.about}>
        <ClusterTitle name={name} parentName={parentClusterName} />
        <OwnerToCome />
        {!isOwn && (
          <View {...outOfReach(true)} style={styles.unseen}>
            <Button text=" " size="regular" />
          </View>
        )}
      </View>
      {hasSubClusters && (
        <View {...outOfReach(true)} style={styles.unseen}>
          <SubClusterRow subClusters={[ANY]} />
        </View>
      )}
    </View>
  )
}

const ANY: Subcluster = {
  id: '',
  name: ' ',
  elementCount: 0,
  cover: null,
  isPinned: false,
  isPrivate: false,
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
  unseen: {opacity: 0},
}))
