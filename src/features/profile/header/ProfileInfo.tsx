import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {Button, CustomPressable} from '@/ui/buttons'
import {HEADER_HORIZONTAL_INSET, useLargeText} from '@/ui/layout'
import {SocialButtons} from '../social/SocialButtons'
import {ProfileFollowStats} from './ProfileFollowStats'
import type {ProfileHeading} from './profileHeading'

/** Whose profile it is, and what one can do with it. */
export function ProfileInfo(heading: ProfileHeading) {
  const styles = useStyles()
  const {colors} = useTheme()
  const {profile} = heading
  const {bio, websiteUrl} = profile

  return (
    <View style={styles.info}>
      <View style={styles.names}>
        <View style={styles.avatar}>
          <Avatar source={profile.avatar} seed={profile.id} size="large" style={styles.picture} />
        </View>
        <View style={styles.nameColumn}>
          <Text role="heading" numberOfLines={1} style={styles.name}>
            {profile.name}
          </Text>
          <Text numberOfLines={1} style={styles.username}>
            @{profile.username}
          </Text>
        </View>
      </View>
      {bio || websiteUrl ? (
        <View style={styles.about}>
          {bio ? <Text style={styles.bio}>{bio}</Text> : null}
          {websiteUrl ? (
            <CustomPressable role="link" onPress={heading.onWebsitePress} style={styles.fitted}>
              <Text style={styles.website}>{websiteUrl}</Text>
            </CustomPressable>
          ) : null}
        </View>
      ) : null}
      <ProfileFollowStats {...profile} onPress={heading.onFollowsPress} />
      <View style={styles.actions}>
        <TextButtons {...heading} />
        <SocialButtons
          links={profile.socialLinks}
          variant="outline"
          color={colors.surfaceInverted}
          onPress={heading.onSocialPress}
        />
      </View>
    </View>
  )
}

function TextButtons({profile: {isFollowed}, form, isChanging, ...on}: ProfileHeading) {
  const {t} = useTranslation()
  const styles = useStyles()
  const button = {size: 'regular', style: styles.filling} as const
  // Large texts get a line of their own.
  const first = {...button, style: [styles.filling, useLargeText() && styles.wide]}

  switch (form) {
    case 'own':
      return (
        <>
          <Button {...first} text={t('cluster.add')} onPress={on.onAddPress} />
          <Button
            {...button}
            variant="outline"
            text={t('profile.editProfile')}
            onPress={on.onEditPress}
          />
        </>
      )
    case 'blocked':
      return (
        <Button
          {...button}
          variant="destructive"
          text={t('settings.unblock')}
          loading={isChanging}
          onPress={on.onUnblockPress}
        />
      )
    case 'other':
      return (
        <>
          <Button
            {...first}
            variant="outline"
            text={t('profile.message')}
            onPress={on.onMessagePress}
          />
          <Button
            {...button}
            variant={isFollowed ? 'outline' : 'primary'}
            text={t(isFollowed ? 'common.following' : 'common.follow')}
            loading={isChanging}
            onPress={on.onFollowPress}
          />
        </>
      )
  }
}

const AVATAR_SIZE = 80

// Wherever nothing can be pressed, a drag reaches the list beneath.
const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  info: {
    gap: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: spacing.sm,
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
    backgroundColor: colors.background,
    pointerEvents: 'box-none',
  },
  names: {flexDirection: 'row', alignItems: 'center', gap: spacing.md, pointerEvents: 'none'},
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderWidth: 0.5,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.full,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
  nameColumn: {flex: 1, minWidth: 0, gap: spacing.xxs},
  name: {
    ...typography.headingLarge,
    lineHeight: 26,
    // Room for tails and accents, which such a line cuts off.
    paddingVertical: 4,
    marginVertical: -4,
    color: colors.primary,
  },
  username: {...typography.large, lineHeight: 20, color: colors.tertiary},
  about: {gap: spacing.xxs, pointerEvents: 'box-none'},
  bio: {...typography.large, color: colors.primary, pointerEvents: 'none'},
  fitted: {alignSelf: 'flex-start'},
  website: {...typography.regular, color: colors.tertiary},
  filling: {flex: 1},
  wide: {flexBasis: '100%'},
  actions: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs, pointerEvents: 'box-none'},
}))
