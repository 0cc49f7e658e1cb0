import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'
import {useTheme} from '@/platform/theme'

/** Screens draw their own headers. */
export function useStackOptions(): NativeStackNavigationOptions {
  const {colors} = useTheme()
  return {headerShown: false, contentStyle: {backgroundColor: colors.background}}
}

/** For a page that comes up from below and covers the others. */
export const modalOptions: NativeStackNavigationOptions = {presentation: 'modal'}
