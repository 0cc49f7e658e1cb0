import {useState} from 'react'
import type {TextInputProps} from 'react-native'
import {codePointCount, firstCodePoints} from '@/platform/codePoints'
import {isBecomingWord} from './isBecomingWord'

/**
 * For a field beyond whose limit only letters may stand that are still to become a word. They belong to
 * the field alone: everybody else gets what fits.
 */
export function useLimitedField(text: string, limit: number, change: (text: string) => void) {
  const [typed, setTyped] = useState(text)
  const [isFocused, setFocused] = useState(false)
  const value = firstCodePoints(typed, limit) === text ? typed : text

  const field = {
    value,
    onChangeText(next) {
      const isWhole = codePointCount(next) <= limit || isBecomingWord(next, value, limit)
      setTyped(isWhole ? next : firstCodePoints(next, limit))
      change(firstCodePoints(next, limit))
    },
    onFocus: () => setFocused(true),
    onBlur() {
      setFocused(false)
      setTyped(text)
    },
  } satisfies TextInputProps
  return {field, isFocused}
}
