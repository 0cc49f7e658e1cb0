import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {type StyleProp, Text, View, type ViewStyle} from 'react-native'
import Animated, {type AnimatedStyle} from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {Logo} from '@/ui/buttons'
import {HamburgerIcon} from '@/ui/icons'
import {
  HEADER_CONTENT_HEIGHT,
  HEADER_CONTROL_SIZE,
  HEADER_HORIZONTAL_INSET,
  HEADER_ICON_SIZE,
} from '@/ui/layout'
import {HeaderControl} from './HeaderControl'
import {useTitleFit} from './useTitleFit'

type TabTitleHeaderProps = {
  title?: string
  topInset?: number
  onMenuPress?: () => void
  onLogoPress?: () => void
  /** Takes the menu button's place. */
  startAccessory?: ReactNode
  /** Takes the logo button's place. */
  endAccessory?: ReactNode
  /** Moves or fades the whole header. */
  rootStyle?: StyleProp<AnimatedStyle<ViewStyle>>
  /** Moves or fades the title row alone. */
  contentStyle?: StyleProp<AnimatedStyle<ViewStyle>>
  children?: ReactNode
  /** Hears how high the whole header is. */
  onLayout?: (height: number) => void
  /** Keys have come to one of its buttons, which may be hidden with it. */
  onFocus?: () => void
  /** The area below the status bar moves away with the header. */
  collapseStatusBar?: boolean
}

/** Floats over the lists of a main tab. */
export function TabTitleHeader({
  title,
  topInset = 0,
  onMenuPress,
  onLogoPress,
  startAccessory,
  endAccessory,
  rootStyle,
  contentStyle,
  children,
  onLayout,
  onFocus,
  collapseStatusBar = false,
}: TabTitleHeaderProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const fit = useTitleFit(title)

  const menuButton = onMenuPress && (
    <HeaderControl label={t('a11y.menu')} onPress={onMenuPress}>
      <HamburgerIcon size={HEADER_ICON_SIZE} color={colors.primary} />
    </HeaderControl>
  )
  const logoButton = onLogoPress && (
    <HeaderControl onPress={onLogoPress}>
      <Logo width={HEADER_ICON_SIZE} height={HEADER_ICON_SIZE} color={colors.primary} />
    </HeaderControl>
  )

  return (
    <View
      style={styles.floating}
      onLayout={event => onLayout?.(event.nativeEvent.layout.height)}
      onFocus={onFocus}
    >
      <Animated.View
        style={[{paddingTop: topInset}, collapseStatusBar && styles.painted, rootStyle]}
      >
        <View style={[styles.titleBlock, styles.painted]}>
          <Animated.View style={[styles.titleRow, contentStyle]}>
            <View style={styles.start}>{startAccessory ?? menuButton}</View>
            <Text role="heading" {...fit} style={styles.title}>
              {title}
            </Text>
            <View style={styles.end}>{endAccessory ?? logoButton}</View>
          </Animated.View>
        </View>
        {children ? <View style={styles.painted}>{children}</View> : null}
      </Animated.View>
      {collapseStatusBar ? null : (
        <View style={[styles.statusBarBackdrop, styles.painted, {height: topInset}]} />
      )}
    </View>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  floating: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2, pointerEvents: 'box-none'},
  painted: {backgroundColor: colors.background},
  titleBlock: {height: HEADER_CONTENT_HEIGHT, paddingHorizontal: HEADER_HORIZONTAL_INSET},
  titleRow: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  start: {width: HEADER_CONTROL_SIZE, alignItems: 'flex-start'},
  title: {
    ...typography.heading.lg,
    flex: 1,
    minWidth: 0,
    textAlign: 'center',
    color: colors.primary,
  },
  end: {width: HEADER_CONTROL_SIZE, alignItems: 'flex-end'},
  statusBarBackdrop: {position: 'absolute', top: 0, left: 0, right: 0},
}))
