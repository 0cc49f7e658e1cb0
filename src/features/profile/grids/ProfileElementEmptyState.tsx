import {LinearGradient} from 'expo-linear-gradient'
import type {ComponentProps} from 'react'
import {StyleSheet, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {InvitingMessage} from './InvitingMessage'

/** Heights of the tiles that hint at a filled page. */
const COLUMNS = [
  [128, 112, 140, 118, 132, 104, 124, 136, 110, 130],
  [116, 138, 108, 126, 140, 120, 134, 106, 128, 114],
  [140, 122, 130, 102, 136, 112, 124, 140, 118, 132],
]

/** On the own profile, before there is anything to see. */
export function ProfileElementEmptyState(message: ComponentProps<typeof InvitingMessage>) {
  const styles = useStyles()
  const {background} = useTheme().colors
  return (
    <View style={styles.place}>
      <View style={styles.backdrop}>
        {COLUMNS.map((heights, column) => (
          <View key={column} style={styles.column}>
            {heights.map((height, row) => (
              <View key={row} style={[styles.tile, {height}]} />
            ))}
          </View>
        ))}
        <LinearGradient colors={[`${background}99`, background]} style={StyleSheet.absoluteFill} />
      </View>
      <InvitingMessage {...message} />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing}) => ({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  backdrop: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    gap: spacing.xs,
    paddingTop: spacing.xs,
    paddingHorizontal: spacing.xs,
    pointerEvents: 'none',
  },
  column: {flex: 1, gap: spacing.xs},
  tile: {borderRadius: borderRadius.element, backgroundColor: colors.elevated},
}))
