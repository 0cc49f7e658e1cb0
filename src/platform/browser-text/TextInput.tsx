import type {Ref} from 'react'
import type {TextInputProps} from 'react-native'
import BrowserTextInput from 'react-native-web/dist/exports/TextInput'
import {limitedSize, sized} from './textLimit'

type Props = TextInputProps & {ref?: Ref<HTMLElement>}

function TextInput({allowFontScaling, maxFontSizeMultiplier, ...inputProps}: Props) {
  const size = limitedSize({allowFontScaling, maxFontSizeMultiplier})
  return <BrowserTextInput {...inputProps} style={[inputProps.style, sized(size)]} />
}

// Some libraries ask it which field has the focus.
export default Object.assign(TextInput, {State: BrowserTextInput.State})
