import type {Ref} from 'react'
import type {TextInputInstance, TextInputProps} from 'react-native'
import {FittingInput} from './FittingInput'

type MultilineInputProps = TextInputProps & {ref?: Ref<TextInputInstance>}

/** Several lines, as high as its text, up to the `maxHeight` of its style. */
export function MultilineInput({style, ...input}: MultilineInputProps) {
  return <FittingInput {...input} multiline style={[style, GROWING]} />
}

// Phones let the field grow with its text by themselves, and browsers if told so.
const GROWING = {fieldSizing: 'content'} as object
