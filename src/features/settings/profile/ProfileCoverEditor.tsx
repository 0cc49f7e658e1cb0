import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import {setProfileCover, useProfileCover} from '@/features/profile'
import {createStyles, useTheme} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {useToastStore} from '@/ui/feedback'
import {CameraRollIcon, GridIcon, TrashIcon} from '@/ui/icons'
import {AppImage} from '@/ui/images'
import {usePickPhoto} from '@/ui/photos'
import {SheetMenuModal} from '@/ui/sheets'
import {CoverWorkPicker} from './CoverWorkPicker'

/** Chooses the picture behind the large card of the user's profile. Each choice holds at once. */
export function ProfileCoverEditor({userId}: {userId: string}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, colorPalette} = useTheme()
  const {cover, refresh} = useProfileCover({userId, enabled: true})
  const {isBusy: saving, run: save} = useOneAtATime()
  const [open, setOpen] = useState<'menu' | 'works' | null>(null)
  const pickPhoto = usePickPhoto()

  function choose(choice: Parameters<typeof setProfileCover>[0]) {
    save(async () => {
      const {showSuccess, showError} = useToastStore.getState()
      try {
        await setProfileCover(choice)
        await refresh()
        showSuccess({text: t('settings.coverUpdated')})
      } catch {
        showError({text: t('settings.coverUpdateFailed')})
      }
    })
  }

  async function choosePhoto() {
    const photo = await pickPhoto()
    if (photo) choose({imageUri: photo.uri})
  }

  const color = cover ? colorPalette.white : undefined
  return (
    <View>
      <Text style={styles.label}>{t('settings.profileCover')}</Text>
      <CustomPressable
        accessibilityLabel={t('settings.profileCover')}
        busy={saving}
        onPress={() => setOpen('menu')}
        style={styles.preview}
      >
        {cover ? (
          <>
            <AppImage source={cover} contentFit="cover" style={StyleSheet.absoluteFill} />
            <View style={styles.veil} />
          </>
        ) : null}
        {saving ? (
          <LogoSpinner tintColor={color ?? colors.primary} />
        ) : (
          <Text style={[styles.change, color !== undefined && {color}]}>
            {t('settings.changeCover')}
          </Text>
        )}
      </CustomPressable>
      <Text style={styles.hint}>{t('settings.profileCoverHint')}</Text>
      <SheetMenuModal
        awaitDismiss
        visible={open === 'menu'}
        onClose={() => setOpen(null)}
        groups={[
          [
            {
              key: 'works',
              label: t('settings.coverPickWork'),
              Icon: GridIcon,
              opensSheet: true,
              onPress: () => setOpen('works'),
            },
            {
              key: 'upload',
              label: t('settings.coverUpload'),
              Icon: CameraRollIcon,
              onPress: () => void choosePhoto(),
            },
          ],
          [
            {
              key: 'reset',
              label: t('settings.coverReset'),
              Icon: TrashIcon,
              onPress: () => choose({}),
            },
          ],
        ]}
      />
      <CoverWorkPicker
        visible={open === 'works'}
        userId={userId}
        onClose={() => setOpen(null)}
        onPick={elementId => {
          setOpen(null)
          choose({elementId})
        }}
      />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  label: {...typography.regular, marginBottom: spacing.xs, color: colors.tertiary},
  preview: {
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.md,
    overflow: 'hidden',
    backgroundColor: colors.sheetBackground,
  },
  veil: {...StyleSheet.absoluteFill, backgroundColor: '#00000040'},
  change: {...typography.regularPlus, color: colors.tertiary},
  hint: {...typography.caption, marginTop: spacing.xs, color: colors.tertiary},
}))
