import {View} from 'react-native'
import {createStyles} from '@/platform/theme'

type MosaicPlaceholderProps = {size: number; dividerColor: string}

const GAP = 2

/** A collection in outline: one tall tile beside two stacked ones. */
export function MosaicPlaceholder({size, dividerColor}: MosaicPlaceholderProps) {
  const styles = useStyles()
  const divider = {backgroundColor: dividerColor}
  const middle = (size - GAP) / 2

  return (
    <View style={[styles.square, {width: size, height: size}]}>
      <View style={[styles.vertical, divider, {left: middle}]} />
      <View style={[styles.horizontal, divider, {top: middle, left: middle + GAP}]} />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  square: {
    overflow: 'hidden',
    borderRadius: borderRadius.xs,
    backgroundColor: `${colors.tertiary}40`,
  },
  vertical: {position: 'absolute', top: 0, bottom: 0, width: GAP},
  horizontal: {position: 'absolute', right: 0, height: GAP},
}))
