import type {Ref} from 'react'
import {
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {SearchIcon} from '@/ui/icons'
import {FittingInput} from './FittingInput'

// Other screens line their own rows up with these.
export const SEARCH_INPUT_HEIGHT = 52
export const SEARCH_BAR_HEIGHT = 40
const SEARCH_INPUT_PADDING_LEFT = 12
const SEARCH_INPUT_PADDING_RIGHT = 16
const SEARCH_INPUT_TEXT_MARGIN_LEFT = -6

export type SearchFieldProps = Pick<
  TextInputProps,
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'editable'
  | 'autoFocus'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
  | 'onKeyPress'
  | 'accessibilityLabel'
  | 'enterKeyHint'
> & {
  height: number
  inputRef?: Ref<TextInputInstance>
  style?: StyleProp<ViewStyle>
}

export function SearchField({height, inputRef, style, ...inputProps}: SearchFieldProps) {
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View style={[styles.row, {height}, style]}>
      <SearchIcon size={24} color={colors.tertiary} />
      <FittingInput
        {...inputProps}
        ref={inputRef}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        style={styles.input}
      />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingLeft: SEARCH_INPUT_PADDING_LEFT,
    paddingRight: SEARCH_INPUT_PADDING_RIGHT,
    borderRadius: borderRadius.full,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  input: {
    ...typography.regularPlus,
    flex: 1,
    // As high as the row: a tap above or below the text is meant for it too.
    alignSelf: 'stretch',
    minWidth: 0,
    marginLeft: SEARCH_INPUT_TEXT_MARGIN_LEFT,
    paddingVertical: 0,
    paddingHorizontal: 0,
    textAlignVertical: 'center',
    color: colors.primary,
  },
}))
