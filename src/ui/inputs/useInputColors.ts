import {useTheme} from '@/platform/theme'

/** The paint of every text field's hint, cursor and selection. */
export function useInputColors() {
  const {colors} = useTheme()
  return {
    placeholderTextColor: colors.tertiary,
    cursorColor: colors.primary,
    selectionColor: colors.surfaceBorder,
    // Android would paint them like the selection, which is too pale to be seen.
    selectionHandleColor: colors.primary,
  }
}
