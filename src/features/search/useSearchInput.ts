import {useNavigation} from '@react-navigation/native'
import {useRef, useState} from 'react'
import type {TextInputInstance, TextInputKeyPressEvent} from 'react-native'
import {searchPage} from './searchPage'

type SearchInputOptions = {isEnabled: boolean; onSubmit: (searchTerm: string) => void}

/** What is typed into the search field, and which page that leads to. */
export function useSearchInput({isEnabled, onSubmit}: SearchInputOptions) {
  const navigation = useNavigation()
  const input = useRef<TextInputInstance>(null)
  const [text, setText] = useState('')
  const [isTyping, setIsTyping] = useState(false)
  const [submittedTerm, setSubmittedTerm] = useState<string | null>(null)
  const lastKey = useRef<string>(undefined)

  function submit(typed: string) {
    const searchTerm = typed.trim()
    if (!searchTerm) return
    setText(searchTerm)
    setSubmittedTerm(searchTerm)
    setIsTyping(false)
    // The keyboard would cover what was found.
    input.current?.blur()
    onSubmit(searchTerm)
  }

  return {
    text,
    isTyping,
    submittedTerm,
    page: searchPage({isEnabled, isTyping, text, submittedTerm}),
    submit,
    inputProps: {
      inputRef: input,
      value: text,
      editable: isEnabled,
      onChangeText(typed: string) {
        setText(typed)
        if (!typed.trim()) setSubmittedTerm(null)
      },
      onSubmitEditing: () => submit(text),
      onFocus() {
        lastKey.current = undefined
        setIsTyping(true)
      },
      onKeyPress(event: TextInputKeyPressEvent) {
        lastKey.current = event.nativeEvent.key
      },
      onBlur() {
        // This key leads to the suggestions, which stay for it.
        const isAmongSuggestions = lastKey.current === 'Tab'
        // Who looks at one of them may come back for the next.
        const isElsewhere = !navigation.isFocused()
        if (!isAmongSuggestions && !isElsewhere) setIsTyping(false)
      },
    },
  }
}
