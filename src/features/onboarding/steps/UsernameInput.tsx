import type {ReactNode} from 'react'
import {type TextInputProps, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {GrowingInput} from '../frame/GrowingInput'
import type {InputRef} from '../frame/keyboard'

type UsernameInputProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'value'
  | 'onChangeText'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'accessibilityLabel'
> & {inputRef?: InputRef; prefix?: ReactNode}

export function UsernameInput({prefix, returnKeyType = 'next', ...inputProps}: UsernameInputProps) {
  const styles = useStyles()

  return (
    <View style={styles.row}>
      {prefix}
      <GrowingInput {...inputProps} returnKeyType={returnKeyType} minWidth={140} cursorRoom={40} />
    </View>
  )
}

const useStyles = createStyles(({spacing}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    paddingHorizontal: spacing.lg,
  },
}))
