import type {ReactNode} from 'react'
import {type StyleProp, View, type ViewProps, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import type {IconButtonVariant} from '@/ui/buttons'
import {HEADER_CONTENT_HEIGHT, HEADER_CONTROL_SIZE, HEADER_HORIZONTAL_INSET} from '@/ui/layout'
import {BackButton} from './BackButton'
import {HeaderTitle} from './HeaderTitle'

type ScreenHeaderProps = {
  title?: string
  onBack?: () => void
  actions?: ReactNode
  buttonVariant?: IconButtonVariant
  containerStyle?: StyleProp<ViewStyle>
  pointerEvents?: ViewProps['pointerEvents']
}

/** The header of a screen that others lead to. */
export function ScreenHeader({
  title,
  onBack,
  actions,
  buttonVariant,
  containerStyle,
  pointerEvents,
}: ScreenHeaderProps) {
  const styles = useStyles()
  const {top} = useSafeAreaInsets()

  return (
    <View pointerEvents={pointerEvents} style={[styles.header, {paddingTop: top}, containerStyle]}>
      <View pointerEvents={pointerEvents} style={styles.row}>
        {onBack ? (
          <BackButton variant={buttonVariant} onPress={onBack} />
        ) : (
          <View style={styles.spacer} />
        )}
        <HeaderTitle title={title}>{actions}</HeaderTitle>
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
  spacer: {width: HEADER_CONTROL_SIZE, height: HEADER_CONTROL_SIZE},
}))
