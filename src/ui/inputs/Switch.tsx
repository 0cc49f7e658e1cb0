import {Switch as NativeSwitch, type SwitchProps} from 'react-native'
import {useTheme} from '@/platform/theme'

type AppSwitchProps = Pick<
  SwitchProps,
  'value' | 'onValueChange' | 'disabled' | 'accessibilityLabel' | 'style'
>

/** A switch in the app's colours. */
export function Switch(props: AppSwitchProps) {
  const {colors} = useTheme()
  return (
    <NativeSwitch
      {...props}
      trackColor={{false: colors.secondary, true: colors.primary}}
      thumbColor={colors.background}
      {...browserColors(colors.background)}
    />
  )
}

/** Browsers paint the thumb of a switch that is on apart. */
function browserColors(activeThumbColor: string): object {
  return {activeThumbColor}
}
