import type {Ref} from 'react'
import {TextInput, type TextInputInstance, type TextInputProps} from 'react-native'
import {useInputColors} from './useInputColors'

type MultilineInputProps = TextInputProps & {ref?: Ref<TextInputInstance>}

/** Several lines, as high as its text, up to the `maxHeight` of its style. */
export function MultilineInput({style, ...input}: MultilineInputProps) {
  const colors = useInputColors()
  return <TextInput {...colors} {...input} multiline style={[style, GROWING]} />
}

// Phones let the field grow with its text by themselves, and browsers if told so.
const GROWING = {fieldSizing: 'content'} as object
