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
  /** The user has gone on from the field to the suggestions, which stay for that. */
  const isAmongSuggestions = useRef(false)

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

    /** Makes room for the suggestions. */
    putKeyboardAway() {
      isAmongSuggestions.current = true
      input.current?.blur()
    },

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
        isAmongSuggestions.current = false
        setIsTyping(true)
      },
      onKeyPress(event: TextInputKeyPressEvent) {
        isAmongSuggestions.current = event.nativeEvent.key === 'Tab'
      },
      onBlur() {
        // Who has opened one of them may come back for the next.
        const isElsewhere = !navigation.isFocused()
        if (!isAmongSuggestions.current && !isElsewhere) setIsTyping(false)
      },
    },
  }
}
