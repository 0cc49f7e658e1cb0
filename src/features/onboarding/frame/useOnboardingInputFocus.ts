import {useIsFocused} from '@react-navigation/native'
import {useEffect} from 'react'
import type {OnboardingStep} from '../state/steps'
import {type InputRef, useRegisterOnboardingInput} from './inputRegistry'

type FocusOptions = {enabled?: boolean; delayMs?: number; step?: OnboardingStep}

/** Keeps the keyboard on the step's field while its screen is focused. */
export function useOnboardingInputFocus(
  input: InputRef,
  {enabled = true, delayMs = 0, step = 'email'}: FocusOptions = {},
) {
  const isFocused = useIsFocused()
  useRegisterOnboardingInput(step, input)

  useEffect(() => {
    if (!isFocused || !enabled) return
    let frame: number | undefined
    const timer = setTimeout(() => {
      frame = requestAnimationFrame(() => input.current?.focus())
    }, delayMs)
    return () => {
      clearTimeout(timer)
      if (frame !== undefined) cancelAnimationFrame(frame)
    }
  }, [isFocused, enabled, delayMs, input])
}
