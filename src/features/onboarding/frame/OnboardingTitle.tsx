import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import type {OnboardingSubtitle} from '../state/subtitle'

type OnboardingTitleProps = {title: string} & Partial<OnboardingSubtitle>

export function OnboardingTitle({
  title,
  subtitle,
  subtitleColor = 'default',
}: OnboardingTitleProps) {
  const styles = useStyles()

  return (
    <View style={styles.column}>
      <View style={[styles.block, subtitle !== undefined && styles.withSubtitle]}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle !== undefined && (
          <View style={styles.subtitleBox}>
            <Text
              numberOfLines={2}
              aria-live={subtitleColor === 'alert' ? 'polite' : 'off'}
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

const useStyles = createStyles(({colors, colorPalette, spacing, typography}) => ({
  column: {width: '100%', alignItems: 'center', paddingTop: spacing.xl},
  block: {width: '100%', maxWidth: 360},
  withSubtitle: {paddingBottom: spacing.xxs + SUBTITLE_HEIGHT},
  title: {
    ...typography.heading.xl,
    paddingHorizontal: spacing.lg,
    textAlign: 'center',
    color: colors.primary,
  },
  subtitleBox: {
    position: 'absolute',
    left: spacing.lg,
    right: spacing.lg,
    bottom: 0,
    height: SUBTITLE_HEIGHT,
  },
  subtitle: {...typography.large, lineHeight: 20, textAlign: 'center'},
  default: {color: colors.tertiary},
  alert: {color: colors.alert},
  success: {color: colorPalette.green},
}))
