import {Text, useWindowDimensions, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import type {OnboardingSubtitle} from '../state/subtitle'

type OnboardingTitleProps = {title: string} & Partial<OnboardingSubtitle>

export function OnboardingTitle({
  title,
  subtitle,
  subtitleColor = 'default',
}: OnboardingTitleProps) {
  const styles = useStyles()
  const {fontScale} = useWindowDimensions()

  return (
    <View style={styles.column}>
      <View style={styles.block}>
        <Text role="heading" maxFontSizeMultiplier={TITLE_LIMIT} style={styles.title}>
          {title}
        </Text>
        {subtitle !== undefined && (
          <View style={[styles.subtitleBox, {minHeight: SUBTITLE_HEIGHT * fontScale}]}>
            <Text
              numberOfLines={fontScale > 1 ? undefined : 2}
              accessibilityLiveRegion={subtitleColor === 'alert' ? 'polite' : 'none'}
              style={[styles.subtitle, styles[subtitleColor]]}
            >
              {subtitle}
            </Text>
          </View>
        )}
      </View>
    </View>
  )
}

// Two lines are kept free, so that an error never moves what stands below.
const SUBTITLE_HEIGHT = 40
/** Larger still, the longest words would break. */
export const TITLE_LIMIT = 1.5

const useStyles = createStyles(({colors, colorPalette, spacing, typography}) => ({
  column: {width: '100%', alignItems: 'center', paddingTop: spacing.xl},
  block: {width: '100%', maxWidth: 360},
  title: {
    ...typography.heading.xl,
    paddingHorizontal: spacing.lg,
    textAlign: 'center',
    color: colors.primary,
  },
  subtitleBox: {marginTop: spacing.xxs, paddingHorizontal: spacing.lg},
  subtitle: {...typography.large, lineHeight: 20, textAlign: 'center'},
  default: {color: colors.tertiary},
  alert: {color: colors.alert},
  success: {color: colorPalette.green},
}))
