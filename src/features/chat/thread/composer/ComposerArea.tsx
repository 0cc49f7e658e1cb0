import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'

/** The foot of the conversation, clear of the system's bar. */
export function ComposerArea({children}: {children: ReactNode}) {
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  return (
    <View style={[styles.area, {paddingBottom: Math.max(bottom, spacing.xs) + spacing.xs}]}>
      {children}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  area: {
    paddingTop: spacing.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.surfaceBorder,
  },
}))
