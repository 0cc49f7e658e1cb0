import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {useTitleFit} from './useTitleFit'

/** Stands in the middle of its bar, however wide the controls beside it are. */
export function HeaderTitle({title}: {title: string}) {
  const styles = useStyles()
  const fit = useTitleFit(title)

  return (
    <View style={styles.layer}>
      <Text role="heading" {...fit} style={styles.title}>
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
  title: {...typography.largePlus, maxWidth: '60%', textAlign: 'center', color: colors.primary},
}))
