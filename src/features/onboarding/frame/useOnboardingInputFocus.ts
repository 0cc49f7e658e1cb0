import {useIsFocused} from '@react-navigation/native'
import {useEffect, useRef} from 'react'
import {whenIdle} from '@/platform/whenIdle'
import {KEYBOARD_BY_STEP, type OnboardingStep} from '../state/steps'
import {holdKeyboard, type InputRef, takeKeyboardOver} from './keyboard'

type FocusOptions = {
  enabled?: boolean
  /** The first time, the keyboard comes when nothing moves any more. */
  waitsAtFirst?: boolean
}

/** Keeps the keyboard on the step's field while its screen is on top. */
export function useOnboardingInputFocus(
  input: InputRef,
  step: OnboardingStep,
  {enabled = true, waitsAtFirst = false}: FocusOptions = {},
) {
  const isFocused = useIsFocused()
  // The steps beneath a resumed one have been covered from the start.
  const wasCovered = useRef(!isFocused)

  useEffect(() => {
    if (!isFocused || !enabled) return
    if (wasCovered.current) {
      holdKeyboard(KEYBOARD_BY_STEP[step] ?? 'default')
      return takeKeyboardOver(input)
    }
    wasCovered.current = true
    const focus = () => input.current?.focus()
    if (waitsAtFirst) return whenIdle(focus)
    // Phones have focused it already; browsers focus nothing on a screen that is only just coming.
    const frame = requestAnimationFrame(focus)
    return () => cancelAnimationFrame(frame)
  }, [isFocused, enabled, waitsAtFirst, input, step])
}
