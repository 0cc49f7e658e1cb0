import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CoverPicture} from '@/ui/elements'
import {FADE_IN_NEW} from '@/ui/images'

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
        {/* A new one comes while its choice still covers the page. */}
        <CoverPicture cover={cover} transition={FADE_IN_NEW} loading="eager" />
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
  caption: {...typography.caption, color: colors.tertiary},
}))
