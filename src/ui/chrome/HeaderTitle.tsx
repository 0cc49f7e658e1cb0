import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {useTitleFit} from './useTitleFit'

type HeaderTitleProps = {
  title: string
  /** What the title leaves free at each end, for controls wider than usual. */
  sideRoom?: {left: number; right: number}
}

/** Stands in the middle of its bar, however wide the controls beside it are. */
export function HeaderTitle({title, sideRoom}: HeaderTitleProps) {
  const styles = useStyles()
  const fit = useTitleFit(title)

  return (
    <View
      style={[styles.layer, sideRoom && {paddingLeft: sideRoom.left, paddingRight: sideRoom.right}]}
    >
      <Text role="heading" {...fit} style={[styles.title, !sideRoom && styles.usual]}>
        {title}
      </Text>
    </View>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  usual: {maxWidth: '60%'},
  title: {...typography.largePlus, textAlign: 'center', color: colors.primary},
}))
