import {Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {HEADER_CONTENT_HEIGHT, HEADER_HORIZONTAL_INSET} from '@/ui/layout'

type Action = {label: string; onPress: () => void}

type EditHeaderProps = {title: string; left: Action; right?: Action}

/** A title between words to press. It grows with its text. */
export function EditHeader({title, left, right}: EditHeaderProps) {
  const styles = useStyles()
  const {top} = useSafeAreaInsets()

  return (
    <View style={[styles.header, {paddingTop: top}]}>
      <View style={styles.row}>
        <View style={[styles.side, styles.left]}>
          <Word action={left} />
        </View>
        <Text role="heading" numberOfLines={2} style={styles.title}>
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
    <CustomPressable role="button" accessibilityLabel={label} hitSlop={15} onPress={onPress}>
      <Text numberOfLines={1} style={styles.word}>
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
  // Both as wide, so that the title stands in the middle.
  side: {flexGrow: 1, flexBasis: 60},
  left: {alignItems: 'flex-start'},
  right: {alignItems: 'flex-end'},
  title: {...typography.largePlus, flexShrink: 1, textAlign: 'center', color: colors.primary},
  word: {...typography.large, color: colors.primary},
}))
