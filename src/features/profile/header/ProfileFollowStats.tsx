import {useTranslation} from 'react-i18next'
import {type StyleProp, Text, type ViewStyle} from 'react-native'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {createStyles, useTheme} from '@/platform/theme'
import {AVATAR_STACK_HEIGHT, AvatarStack} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'

type ProfileFollowStatsProps = Pick<
  ProfileDetails,
  'followerCount' | 'followingCount' | 'followerAvatars'
> & {
  onPress: () => void
  /** For a dark picture behind. */
  inverted?: boolean
  style?: StyleProp<ViewStyle>
}

export function ProfileFollowStats({
  followerCount,
  followingCount,
  followerAvatars,
  onPress,
  inverted = false,
  style,
}: ProfileFollowStatsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colorPalette} = useTheme()
  const countStyle = [styles.count, inverted && {color: colorPalette.white}]
  const labelStyle = [styles.label, inverted && {color: `${colorPalette.white}B3`}]

  return (
    <CustomPressable onPress={onPress} style={[styles.row, style]}>
      {followerAvatars.length > 0 ? (
        <AvatarStack
          avatars={followerAvatars}
          frameColor={inverted ? 'transparent' : undefined}
          style={styles.faces}
        />
      ) : null}
      <Text style={[styles.texts, labelStyle]}>
        <Text style={countStyle}>{followerCount}</Text>
        {`\u00A0${t('profile.followersLabel', {count: followerCount})} · `}
        <Text style={countStyle}>{followingCount}</Text>
        {`\u00A0${t('profile.followingLabel')}`}
      </Text>
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    // The faces come later than the numbers.
    minHeight: AVATAR_STACK_HEIGHT,
  },
  faces: {marginRight: spacing.xs},
  texts: {flexShrink: 1, marginTop: -3},
  count: {...typography.regular, color: colors.primary},
  label: {...typography.regular, color: colors.tertiary},
}))
