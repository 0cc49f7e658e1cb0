import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {openAppSettings} from '@/platform/outside/links'
import {widenPhotoAccess} from '@/platform/photos/photoLibrary'
import {createStyles} from '@/platform/theme'
import {Button, CustomPressable} from '@/ui/buttons'

/** The user lets the app see only some photos. */
export function LimitedAccess({onChange}: {onChange: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.limited}>
      <Text style={styles.limitedText}>{t('publish.album.limited')}</Text>
      <CustomPressable hitSlop={8} onPress={() => widenPhotoAccess().then(onChange, onChange)}>
        <Text style={styles.manage}>{t('publish.album.manage')}</Text>
      </CustomPressable>
    </View>
  )
}

export function DeniedAccess() {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.denied}>
      <Text style={styles.deniedTitle}>{t('publish.album.permissionTitle')}</Text>
      <Text style={styles.deniedBody}>{t('publish.album.permissionBody')}</Text>
      <Button
        fitContent
        text={t('publish.album.openSettings')}
        onPress={() => void openAppSettings().catch(() => {})}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  limited: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
    backgroundColor: colors.elevated,
  },
  limitedText: {...typography.caption, flex: 1, color: colors.secondary},
  manage: {...typography.captionPlus, color: colors.primary},
  denied: {
    flex: 1,
    minHeight: 300,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    padding: spacing.xl,
  },
  deniedTitle: {...typography.largePlus, textAlign: 'center', color: colors.primary},
  deniedBody: {
    ...typography.regular,
    marginBottom: spacing.xs,
    textAlign: 'center',
    color: colors.tertiary,
  },
}))
