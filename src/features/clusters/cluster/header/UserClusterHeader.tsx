import {useTranslation} from 'react-i18next'
import {Pressable, ScrollView, Text, View} from 'react-native'
import type {ClusterDetailsInfo, Subcluster} from '@/data/repositories/records/clusters'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {VerifiedBadgeIcon} from '@/ui/icons'
import {AppImage} from '@/ui/images'
import {UnfoldingText} from '@/ui/unfolding-text'
import {ClusterTitle} from './ClusterTitle'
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

function Owner({cluster, onPress}: {cluster: ClusterDetailsInfo; onPress: () => void}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const {ownerUsername, ownerVerified, ownerAvatar, elementCount} = cluster
  const name = `@${ownerUsername}`
  const opensOwner = {role: 'button', accessibilityLabel: name, onPress} as const

  return (
    <>
      <View style={styles.facts}>
        <Pressable {...opensOwner} hitSlop={12} style={styles.owner}>
          <Text numberOfLines={1} style={styles.fact}>
            {name}
          </Text>
          {ownerVerified && <VerifiedBadgeIcon size={14} color={colors.tertiary} />}
        </Pressable>
        <Text style={styles.fact}>· {t('cluster.elementCount', {count: elementCount})}</Text>
      </View>
      <Pressable {...opensOwner} aria-hidden tabIndex={-1} hitSlop={8} style={styles.avatar}>
        {ownerAvatar && (
          <AppImage source={ownerAvatar} contentFit="cover" style={styles.avatarPicture} />
        )}
      </Pressable>
    </>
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

const AVATAR_SIZE = 32

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  header: {paddingTop: spacing.md, paddingBottom: spacing.lg},
  about: {alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.md},
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacing.xxs,
  },
  owner: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing.xxs},
  fact: {...typography.regular, flexShrink: 1, color: colors.tertiary},
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderWidth: 1.5,
    borderColor: colors.background,
    borderRadius: borderRadius.full,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  avatarPicture: {width: '100%', height: '100%'},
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
