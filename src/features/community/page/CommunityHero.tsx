import {LinearGradient} from 'expo-linear-gradient'
import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {Community} from '@/data/repositories/records/communities'
import {ClusterDescription} from '@/features/clusters'
import {
  getHeroHeight,
  HERO_BORDER_RADIUS,
  HERO_CARD_INSET,
  ON_IMAGE_BUTTON_BACKGROUND,
  ON_IMAGE_FOREGROUND,
} from '@/features/profile'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {CommunityCover} from '../CommunityCover'
import {HeroOwner} from './HeroOwner'

type CommunityHeroProps = {
  community: Community
  /** While the user's membership changes. */
  isPending: boolean
  onAction: () => void
  onOwnerPress: (userId: string) => void
  onHeight: (height: number) => void
}

export function CommunityHero({
  community,
  isPending,
  onAction,
  onOwnerPress,
  onHeight,
}: CommunityHeroProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {name, coverUrl, memberCount, postCount, owner} = community
  const description = community.description?.trim()

  return (
    <HeroCard onHeight={onHeight} cover={<CommunityCover url={coverUrl} />}>
      <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
        {name}
      </Text>
      <HeroOwner
        owner={owner}
        stats={t('community.stats', {members: memberCount, posts: postCount})}
        onPress={onOwnerPress}
      />
      {description ? (
        <ClusterDescription
          text={description}
          numberOfLines={2}
          collapsedTextSuffix={t('verifiedProfile.bioSeeMoreSuffix')}
          containerStyle={styles.description}
          textStyle={styles.descriptionText}
          moreTextStyle={styles.more}
        />
      ) : null}
      <ActionButton community={community} isPending={isPending} onPress={onAction} />
    </HeroCard>
  )
}

/** Holds the place of a hero whose community is on its way. */
export function CommunityHeroSkeleton() {
  return <HeroCard />
}

type HeroCardProps = {
  cover?: ReactNode
  children?: ReactNode
  onHeight?: (height: number) => void
}

function HeroCard({cover, children, onHeight}: HeroCardProps) {
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const {top} = useSafeAreaInsets()
  return (
    <View
      onLayout={event => onHeight?.(event.nativeEvent.layout.height)}
      style={[
        styles.card,
        // Grows with its texts, but never beneath the buttons over it.
        {minHeight: getHeroHeight(height), paddingTop: top + HEADER_CONTENT_HEIGHT},
      ]}
    >
      {/* White texts would be lost on the card itself. */}
      <View style={styles.veil} />
      {cover}
      <View style={styles.topShade}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0.35)', 'rgba(0, 0, 0, 0)']}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.bottomShade}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)']}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

type ActionButtonProps = {community: Community; isPending: boolean; onPress: () => void}

function ActionButton({community, isPending, onPress}: ActionButtonProps) {
  const {t} = useTranslation()
  const {viewerIsOwner, viewerIsBanned, viewerIsMember} = community
  const action = {size: 'regular', fullWidth: true, loading: isPending, onPress} as const
  if (!viewerIsOwner && !viewerIsBanned && !viewerIsMember) {
    return <Button {...action} variant="invertedPrimary" text={t('community.join')} />
  }
  const standing = viewerIsBanned ? 'community.banned' : 'community.joinedButton'
  return (
    <Button
      {...action}
      text={t(viewerIsOwner ? 'community.manage.title' : standing)}
      variant="transparent"
      backgroundColor={ON_IMAGE_BUTTON_BACKGROUND}
      textColor={ON_IMAGE_FOREGROUND}
      disabled={viewerIsBanned && !viewerIsOwner}
    />
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  card: {
    justifyContent: 'flex-end',
    marginTop: HERO_CARD_INSET,
    marginHorizontal: HERO_CARD_INSET,
    borderRadius: HERO_BORDER_RADIUS,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  veil: {...StyleSheet.absoluteFill, backgroundColor: colors.scrim},
  topShade: {position: 'absolute', top: 0, left: 0, right: 0, height: 250, pointerEvents: 'none'},
  bottomShade: {
    position: 'absolute',
    top: '45%',
    bottom: 0,
    left: 0,
    right: 0,
    pointerEvents: 'none',
  },
  content: {gap: spacing.md, margin: 20, marginTop: 0},
  name: {...typography.headingLarge, color: ON_IMAGE_FOREGROUND},
  description: {marginBottom: 0},
  descriptionText: {textAlign: 'left', color: ON_IMAGE_FOREGROUND},
  more: {color: 'rgba(255, 255, 255, 0.6)'},
}))
