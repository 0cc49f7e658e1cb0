import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {createStyles, useTheme} from '@/platform/theme'
import {VerifiedBadgeIcon} from '@/ui/icons'
import {AppImage} from '@/ui/images'

type OwnerProps = {cluster: ClusterDetailsInfo; onPress: () => void}

/** Whose collection it is, and how large. */
export function Owner({cluster, onPress}: OwnerProps) {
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

/** As high as the owner, who is not known yet. */
export function OwnerToCome() {
  const styles = useStyles()
  return (
    <>
      <Text aria-hidden style={styles.fact}>
        {' '}
      </Text>
      <View style={styles.avatar} />
    </>
  )
}

const AVATAR_SIZE = 32

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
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
}))
