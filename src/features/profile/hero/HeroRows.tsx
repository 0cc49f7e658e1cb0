import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {ON_IMAGE_BUTTON_BACKGROUND, ON_IMAGE_FOREGROUND, ON_IMAGE_MAIN_BUTTON} from '@/ui/cover'
import {useLargeText} from '@/ui/layout'
import {UnfoldingText} from '@/ui/unfolding-text'
import {ProfileFollowStats} from '../header/ProfileFollowStats'
import type {ProfileHeading} from '../header/profileHeading'
import {SocialButtons} from '../social/SocialButtons'

type HeroRowsProps = ProfileHeading & {onFoldBio: (isUnfolded: boolean) => void}

/** What the cover says of a profile below its name. */
export function HeroRows({onFoldBio, ...heading}: HeroRowsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {profile, form} = heading
  const isLarge = useLargeText()

  return (
    <>
      <ProfileFollowStats {...profile} inverted onPress={heading.onFollowsPress} />
      {profile.bio ? (
        <UnfoldingText
          text={profile.bio}
          numberOfLines={2}
          collapsedTextSuffix={t('verifiedProfile.bioSeeMoreSuffix')}
          containerStyle={styles.bio}
          textStyle={styles.bioText}
          moreTextStyle={styles.bioMore}
          // It may fill the window, with the buttons further down.
          letsDragsThrough={isLarge}
          onFold={onFoldBio}
        />
      ) : null}
      <View style={styles.actions}>
        {form === 'blocked' ? (
          <Button
            size="regular"
            variant="destructive"
            text={t('settings.unblock')}
            loading={heading.isChanging}
            style={styles.filling}
            onPress={heading.onUnblockPress}
          />
        ) : (
          <>
            <MainButtons {...heading} />
            <SocialButtons
              links={profile.socialLinks}
              color={ON_IMAGE_FOREGROUND}
              style={styles.socialButton}
              onPress={heading.onSocialPress}
            />
          </>
        )}
      </View>
    </>
  )
}

function MainButtons({profile: {isFollowed}, form, isChanging, ...on}: ProfileHeading) {
  const {t} = useTranslation()
  const styles = useStyles()
  const quiet = {
    size: 'regular',
    variant: 'transparent',
    backgroundColor: ON_IMAGE_BUTTON_BACKGROUND,
    textColor: ON_IMAGE_FOREGROUND,
    // Large texts get a line of their own.
    style: [styles.filling, useLargeText() && styles.wide],
  } as const
  const main = {size: 'regular', style: styles.filling, ...ON_IMAGE_MAIN_BUTTON} as const

  if (form === 'own') {
    return (
      <>
        <Button {...quiet} text={t('profile.editProfile')} onPress={on.onEditPress} />
        <Button {...main} text={t('cluster.add')} onPress={on.onAddPress} />
      </>
    )
  }
  return (
    <>
      <Button {...quiet} text={t('profile.message')} onPress={on.onMessagePress} />
      <Button
        {...main}
        text={t(isFollowed ? 'common.following' : 'common.follow')}
        loading={isChanging}
        onPress={on.onFollowPress}
      />
    </>
  )
}

const SOCIAL_BUTTON_SIZE = 44

const useStyles = createStyles(({spacing, typography}) => ({
  // Nearer to the row above than the others are.
  bio: {marginTop: -spacing.xxs, marginBottom: 0},
  bioText: {...typography.regular, textAlign: 'left', color: ON_IMAGE_FOREGROUND},
  bioMore: {color: `${ON_IMAGE_FOREGROUND}99`},
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.xs,
    marginTop: spacing.sm,
    pointerEvents: 'box-none',
  },
  filling: {flex: 1},
  wide: {flexBasis: '100%'},
  socialButton: {
    width: SOCIAL_BUTTON_SIZE,
    height: SOCIAL_BUTTON_SIZE,
    backgroundColor: ON_IMAGE_BUTTON_BACKGROUND,
  },
}))
