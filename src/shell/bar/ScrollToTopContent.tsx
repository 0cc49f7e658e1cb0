import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronUpIcon} from '@/ui/icons'
import {BAR_PILL_RADIUS} from './barSize'

export function ScrollToTopContent({label, onPress}: {label: string; onPress: () => void}) {
  const styles = useStyles()
  const {inverted} = useTheme().colors

  return (
    <CustomPressable accessibilityLabel={label} onPress={onPress} style={styles.button}>
      <ChevronUpIcon size={20} color={inverted} />
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors}) => ({
  button: {
    flex: 1,
    height: '100%',
    borderRadius: BAR_PILL_RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surfaceInverted,
  },
}))
