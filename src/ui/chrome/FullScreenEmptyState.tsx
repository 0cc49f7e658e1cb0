import type {ReactNode} from 'react'
import {type StyleProp, Text, View, type ViewStyle} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'

type FullScreenEmptyStateProps = {
  title: string
  description?: string
  /** The button needs both its label and what it does. */
  buttonLabel?: string
  onPress?: () => void
  icon?: ReactNode
  style?: StyleProp<ViewStyle>
}

export function FullScreenEmptyState({
  title,
  description,
  buttonLabel,
  onPress,
  icon,
  style,
}: FullScreenEmptyStateProps) {
  const styles = useStyles()

  return (
    <View style={[styles.screen, style]}>
      <View style={styles.card}>
        {icon}
        <View style={styles.texts}>
          <Text accessibilityLiveRegion="polite" style={styles.title}>
            {title}
          </Text>
          {description ? <Text style={styles.description}>{description}</Text> : null}
        </View>
        {buttonLabel && onPress ? (
          <Button size="regular" fitContent text={buttonLabel} onPress={onPress} />
        ) : null}
      </View>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  screen: {
    // Large text needs more than the screen, which may then scroll.
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.md,
    backgroundColor: colors.background,
  },
  card: {width: '100%', maxWidth: 320, alignItems: 'center', gap: spacing.md},
  texts: {gap: spacing.xxs},
  title: {...typography.largePlus, textAlign: 'center', color: colors.primary},
  description: {...typography.large, textAlign: 'center', color: colors.tertiary},
}))
