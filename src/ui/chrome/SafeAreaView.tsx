import {View, type ViewProps, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'

type Edge = 'top' | 'bottom' | 'left' | 'right'

type SafeAreaViewProps = ViewProps & {
  /** The edges that keep clear of the system's bars. */
  edges?: readonly Edge[]
  mode?: 'padding' | 'margin'
}

const ALL_EDGES: readonly Edge[] = ['top', 'bottom', 'left', 'right']

const insetStyles = {
  padding: {
    top: 'paddingTop',
    bottom: 'paddingBottom',
    left: 'paddingLeft',
    right: 'paddingRight',
  },
  margin: {top: 'marginTop', bottom: 'marginBottom', left: 'marginLeft', right: 'marginRight'},
} as const satisfies Record<string, Record<Edge, keyof ViewStyle>>

/** The body of a screen. */
export function SafeAreaView({
  edges = ALL_EDGES,
  mode = 'padding',
  style,
  ...viewProps
}: SafeAreaViewProps) {
  const insets = useSafeAreaInsets()
  const styles = useStyles()
  const insetStyle: ViewStyle = Object.fromEntries(
    edges.map(edge => [insetStyles[mode][edge], insets[edge]]),
  )

  return <View {...viewProps} style={[styles.screen, insetStyle, style]} />
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
}))
