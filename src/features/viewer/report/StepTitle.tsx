import {Text} from 'react-native'
import {createStyles} from '@/platform/theme'
import {readFirst} from '@/ui/top-layer'

export function StepTitle({text}: {text: string}) {
  const styles = useStyles()
  return (
    <Text ref={readFirst} role="heading" style={styles.title}>
      {text}
    </Text>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  title: {
    ...typography.headingMedium,
    marginTop: spacing.xs,
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.lg,
    textAlign: 'center',
    color: colors.primary,
  },
}))
