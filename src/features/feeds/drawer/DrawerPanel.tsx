import {type ReactNode, useEffect, useRef} from 'react'
import {StyleSheet, Text, type TextInstance, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {readFirst, TopLayer} from '@/ui/top-layer'

export const DRAWER_PANEL_WIDTH = 267

type DrawerPanelProps = {
  isOpen: boolean
  title: string
  headerRight?: ReactNode
  children: ReactNode
}

export function DrawerPanel({isOpen, title, headerRight, children}: DrawerPanelProps) {
  const styles = useStyles()
  const {spacing} = useTheme()
  const {top} = useSafeAreaInsets()
  const heading = useRef<TextInstance>(null)
  useEffect(() => {
    if (isOpen) return readFirst(heading.current)
  }, [isOpen])

  return (
    <View style={[styles.panel, {paddingTop: top + spacing.sm}]}>
      {isOpen ? <TopLayer isOpen isBesideOthers /> : null}
      <View style={styles.header}>
        <Text
          ref={heading}
          role="heading"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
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
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
  },
  title: {...typography.headingMedium, flexShrink: 1, color: colors.primary},
}))
