import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {formatBadgeCount} from './preview'

export function CountBadge({count}: {count: number}) {
  const styles = useStyles()
  return (
    <View style={styles.badge}>
      <Text maxFontSizeMultiplier={1.3} style={styles.count}>
        {formatBadgeCount(count)}
      </Text>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, colorPalette, typography}) => ({
  badge: {
    minWidth: 20,
    minHeight: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: borderRadius.full,
    backgroundColor: colors.badge,
  },
  count: {...typography.captionPlus, fontVariant: ['tabular-nums'], color: colorPalette.white},
}))
