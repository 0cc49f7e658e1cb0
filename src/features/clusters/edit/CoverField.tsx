import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {AppImage, FADE_IN_NEW, gridThumbnailSource} from '@/ui/images'

type CoverFieldProps = {cover: ImageSource | null; onPress: () => void}

export function CoverField({cover, onPress}: CoverFieldProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <CustomPressable
      accessibilityLabel={t('cluster.changeCover')}
      onPress={onPress}
      style={styles.field}
    >
      <View style={styles.frame}>
        {cover && (
          <AppImage
            source={gridThumbnailSource(cover)}
            contentFit="cover"
            transition={FADE_IN_NEW}
            // A new one comes while its choice still covers the page.
            loading="eager"
            style={styles.picture}
          />
        )}
      </View>
      <Text style={styles.caption}>{t('cluster.changeCover')}</Text>
    </CustomPressable>
  )
}

const SIZE = 180

const useStyles = createStyles(({borderRadius, colors, shadows, spacing, typography}) => ({
  field: {alignSelf: 'center', alignItems: 'center', gap: spacing.sm},
  frame: {
    width: SIZE,
    height: SIZE,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.lg,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
    boxShadow: shadows.strong,
  },
  picture: {width: '100%', height: '100%'},
  caption: {...typography.caption, color: colors.tertiary},
}))
