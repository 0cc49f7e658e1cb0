import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {usePickPhoto} from '@/ui/photos'
import {CommunityCover} from '../CommunityCover'

const COMMUNITY_COVER_ASPECT: [width: number, height: number] = [9, 8]
const PICK_OPTIONS = {quality: 0.9, crop: COMMUNITY_COVER_ASPECT}

type CoverFieldProps = {url: string | null; onPick: (uri: string) => void}

export function CoverField({url, onPick}: CoverFieldProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const pickPhoto = usePickPhoto(PICK_OPTIONS)

  async function pick() {
    const photo = await pickPhoto()
    if (photo) onPick(photo.uri)
  }

  return (
    <View style={styles.field}>
      <CustomPressable
        accessibilityLabel={t('community.edit.cover')}
        onPress={() => void pick()}
        style={styles.box}
      >
        <CommunityCover url={url} />
        <View style={styles.pill}>
          <Text style={styles.pillText}>{t('community.edit.cover')}</Text>
        </View>
      </CustomPressable>
      <Text style={styles.hint}>{t('community.edit.coverHint')}</Text>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colorPalette, colors, spacing, typography}) => ({
  field: {gap: spacing.xs},
  box: {
    aspectRatio: COMMUNITY_COVER_ASPECT[0] / COMMUNITY_COVER_ASPECT[1],
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
    padding: spacing.md,
    borderRadius: borderRadius.xxl,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  pill: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.full,
    backgroundColor: colors.scrim,
  },
  pillText: {...typography.regular, color: colorPalette.white},
  hint: {...typography.caption, textAlign: 'center', color: colors.tertiary},
}))
