import {type ReactNode, useState} from 'react'
import {type StyleProp, View, type ViewProps, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton, type IconButtonVariant} from '@/ui/buttons'
import {ChevronLeftIcon} from '@/ui/icons'
import {
  HEADER_CONTENT_HEIGHT,
  HEADER_CONTROL_SIZE,
  HEADER_HORIZONTAL_INSET,
  HEADER_ICON_SIZE,
  useLargeText,
} from '@/ui/layout'
import {HeaderTitle} from './HeaderTitle'

/** Of the controls at the right end; wider ones make the title give way. */
const WIDEST_BESIDE_TITLE = 48
const TITLE_GAP = 8

type ScreenHeaderProps = {
  title?: string
  onBack?: () => void
  backLabel?: string
  actions?: ReactNode
  buttonVariant?: IconButtonVariant
  containerStyle?: StyleProp<ViewStyle>
  pointerEvents?: ViewProps['pointerEvents']
}

/** The header of a screen that others lead to. */
export function ScreenHeader({
  title,
  onBack,
  backLabel,
  actions,
  buttonVariant = 'secondary',
  containerStyle,
  pointerEvents,
}: ScreenHeaderProps) {
  const {colors} = useTheme()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const [actionsWidth, setActionsWidth] = useState(0)
  const isLarge = useLargeText()
  const actionsRoom = HEADER_HORIZONTAL_INSET + actionsWidth + TITLE_GAP
  // A large title needs all that is left, and cannot stand in the middle.
  const backRoom = HEADER_HORIZONTAL_INSET + HEADER_CONTROL_SIZE + TITLE_GAP
  const sideRoom = {left: isLarge ? backRoom : actionsRoom, right: actionsRoom}

  return (
    <View pointerEvents={pointerEvents} style={[styles.header, {paddingTop: top}, containerStyle]}>
      <View pointerEvents={pointerEvents} style={styles.row}>
        {onBack ? (
          <IconButton
            Icon={<ChevronLeftIcon size={HEADER_ICON_SIZE} color={colors.primary} />}
            variant={buttonVariant}
            accessibilityLabel={backLabel}
            onPress={onBack}
          />
        ) : (
          <View style={styles.spacer} />
        )}
        {title ? (
          <HeaderTitle
            title={title}
            sideRoom={actionsWidth > WIDEST_BESIDE_TITLE ? sideRoom : undefined}
          />
        ) : null}
        {actions ? (
          <View
            pointerEvents={pointerEvents}
            onLayout={event => setActionsWidth(event.nativeEvent.layout.width)}
            style={styles.actions}
          >
            {actions}
          </View>
        ) : (
          <View style={styles.spacer} />
        )}
      </View>
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  header: {zIndex: 110, backgroundColor: colors.background},
  row: {
    height: HEADER_CONTENT_HEIGHT,
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  actions: {maxWidth: '32%'},
  spacer: {width: HEADER_CONTROL_SIZE, height: HEADER_CONTROL_SIZE},
}))
