import Animated, {FadeIn} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'

/** Most messages are there before anybody would wonder. */
const PATIENCE_MS = 300

/** Stands over the messages while older ones load, up to the one that the user asked for. */
export function SeekingSpinner() {
  const styles = useStyles()
  return (
    <Animated.View entering={FadeIn.delay(PATIENCE_MS)} style={styles.disc}>
      <LogoSpinner size={20} />
    </Animated.View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  disc: {
    position: 'absolute',
    top: spacing.sm,
    alignSelf: 'center',
    padding: spacing.sm,
    borderWidth: 2,
    borderRadius: 99,
    // Parts it from the bubbles beneath.
    borderColor: colors.background,
    backgroundColor: colors.elevated,
    pointerEvents: 'none',
  },
}))
