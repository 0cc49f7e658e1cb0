import {Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {useTitleFit} from '@/ui/chrome'
import {HEADER_CONTENT_HEIGHT, HEADER_HORIZONTAL_INSET} from '@/ui/layout'
import {readFirst} from '@/ui/top-layer'

/** Three texts share the row. */
const LARGEST_TEXT = 1.4

type Action = {label: string; onPress: () => void}

type EditHeaderProps = {title: string; left: Action; right?: Action}

/** A title between words to press. It grows with its text. */
export function EditHeader({title, left, right}: EditHeaderProps) {
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const fit = useTitleFit(title, true)

  return (
    <View style={[styles.header, {paddingTop: top}]}>
      <View style={styles.row}>
        <View style={[styles.side, styles.left]}>
          <Word action={left} />
        </View>
        <Text ref={readFirst} role="heading" {...fit} style={styles.title}>
          {title}
        </Text>
        <View style={[styles.side, styles.right]}>{right && <Word action={right} />}</View>
      </View>
    </View>
  )
}

function Word({action: {label, onPress}}: {action: Action}) {
  const styles = useStyles()
  return (
    <CustomPressable accessibilityLabel={label} hitSlop={15} onPress={onPress}>
      <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST_TEXT} style={styles.word}>
        {label}
      </Text>
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  header: {backgroundColor: colors.background},
  row: {
    minHeight: HEADER_CONTENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
  },
  // About as wide as each other, so that the title stands in the middle.
  side: {minWidth: 60},
  left: {alignItems: 'flex-start'},
  right: {alignItems: 'flex-end'},
  title: {...typography.largePlus, flex: 1, textAlign: 'center', color: colors.primary},
  word: {...typography.large, color: colors.primary},
}))
