import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'

export const DRAWER_PANEL_WIDTH = 267

type DrawerPanelProps = {title: string; headerRight?: ReactNode; children: ReactNode}

export function DrawerPanel({title, headerRight, children}: DrawerPanelProps) {
  const styles = useStyles()
  const {spacing} = useTheme()
  const {top} = useSafeAreaInsets()

  return (
    <View style={[styles.panel, {paddingTop: top + spacing.sm}]}>
      <View style={styles.header}>
        <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
          {title}
        </Text>
        {headerRight}
      </View>
      {children}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  panel: {
    flex: 1,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    backgroundColor: colors.elevated,
  },
  header: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
  },
  title: {...typography.headingMedium, flexShrink: 1, color: colors.primary},
}))
