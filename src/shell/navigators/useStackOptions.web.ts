import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'
import {useTheme} from '@/platform/theme'

/** In browsers an opaque page gives those beneath no size, and their lists jump to the top. */
export function useStackOptions(): NativeStackNavigationOptions {
  const {colors} = useTheme()
  return {
    headerShown: false,
    presentation: 'transparentModal',
    contentStyle: {backgroundColor: colors.background},
  }
}

/** For a page that comes up from below and covers the others. */
export const modalOptions: NativeStackNavigationOptions = {presentation: 'transparentModal'}
