import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'

/** Stands in the middle of its bar, however wide the controls beside it are. */
export function HeaderTitle({title}: {title: string}) {
  const styles = useStyles()

  return (
    <View style={styles.layer}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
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
  title: {...typography.largePlus, maxWidth: '60%', color: colors.primary},
}))
