import type {RefObject} from 'react'
import type {KeyboardTypeOptions, TextInputInstance} from 'react-native'
import {createStore} from '@/platform/createStore'

export type InputRef = RefObject<TextInputInstance | null>

const RETRY_MS = 50

/** Which keyboard the holder keeps open; null while a field or nobody has it. */
export const useHeldKeyboard = createStore<{type: KeyboardTypeOptions | null}>(() => ({type: null}))

export const holder: InputRef = {current: null}

/** Keeps the keyboard open until a field takes it over. */
export function holdKeyboard(type: KeyboardTypeOptions) {
  useHeldKeyboard.setState({type})
}

export function releaseKeyboard() {
  useHeldKeyboard.setState({type: null})
}

/**
 * Focuses a field whose screen has come back to the top. Phones refuse that until they have
 * uncovered the screen, and React Native believes that it worked: only the holder knows better.
 */
export function takeKeyboardOver(input: InputRef): () => void {
  input.current?.focus()
  const retries = setInterval(() => {
    if (useHeldKeyboard.getState().type === null) return clearInterval(retries)
    holder.current?.focus()
    input.current?.focus()
  }, RETRY_MS)
  return () => clearInterval(retries)
}
