import type {ReactNode} from 'react'
import {type StyleProp, Text, View, type ViewStyle} from 'react-native'
import {createStyles} from '@/platform/theme'

type ShelfProps = {label: string; children: ReactNode; style?: StyleProp<ViewStyle>}

/** Shows variants of one part side by side. */
export function Shelf({label, children, style}: ShelfProps) {
  const styles = useStyles()
  return (
    <View style={styles.shelf}>
      <Text style={styles.label}>{label}</Text>
      <View style={[styles.row, style]}>{children}</View>
    </View>
  )
}

/** A small screen, for parts that fill one. */
export function Stage({height, children}: {height: number; children: ReactNode}) {
  const styles = useStyles()
  return <View style={[styles.stage, {height}]}>{children}</View>
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  shelf: {gap: spacing.xs},
  label: {...typography.caption, color: colors.tertiary},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xs},
  stage: {width: '100%', overflow: 'hidden', borderWidth: 1, borderColor: colors.surfaceBorder},
}))
