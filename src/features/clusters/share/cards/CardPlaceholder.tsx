import {View} from 'react-native'
import type {Size} from '@/platform/geometry'
import {createStyles} from '@/platform/theme'

/** Keeps the place of a card that is still to be drawn. */
export function CardPlaceholder({size}: {size: Size}) {
  const styles = useStyles()
  return <View style={[styles.placeholder, size]} />
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  placeholder: {borderRadius: borderRadius.lg, backgroundColor: colors.sheetElevated},
}))
