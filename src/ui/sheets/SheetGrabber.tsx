import {type StyleProp, View, type ViewStyle} from 'react-native'
import {createStyles} from '@/platform/theme'

/** The short bar by which a sheet seems to hang from the finger. */
export function SheetGrabber({style}: {style?: StyleProp<ViewStyle>}) {
  const styles = useStyles()
  return <View style={[styles.grabber, style]} />
}

const useStyles = createStyles(({colors, spacing}) => ({
  grabber: {
    alignSelf: 'center',
    width: 37,
    height: 4,
    marginTop: spacing.xs,
    marginBottom: spacing.sm,
    borderRadius: 2.5,
    backgroundColor: colors.surfaceBorder,
  },
}))
