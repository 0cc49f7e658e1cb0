import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {PencilIcon} from '@/ui/icons'
import {usePickPhoto} from '@/ui/photos'

/** The user's picture, which a press lets them replace. */
export function EditableAvatar() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const user = useCurrentUser()
  const pickPhoto = usePickPhoto()

  async function choose() {
    const photo = await pickPhoto()
    if (!photo) return
    navigate(Routes.CROP_PROFILE_PICTURE, {mode: 'profile-avatar', imageUri: photo.uri})
  }

  return (
    <CustomPressable
      accessibilityLabel={t('settings.editProfile')}
      onPress={() => void choose()}
      style={styles.avatar}
    >
      <Avatar size="large" source={user?.avatar} seed={user?.id} />
      <View style={styles.badge}>
        <PencilIcon size={20} color={colors.primary} />
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, shadows}) => ({
  avatar: {alignSelf: 'center'},
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.sheetBackground,
    boxShadow: shadows.default,
    pointerEvents: 'none',
  },
}))
