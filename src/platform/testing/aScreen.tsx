import {NavigationContext} from '@react-navigation/native'
import {act} from '@testing-library/react'
import type {ComponentProps, ReactNode} from 'react'

/** A screen that other pages cover for a while. */
export function aScreen() {
  const listeners = new Map<string, Set<() => void>>()
  const navigation = {
    isFocused: () => true,
    addListener(event: string, listener: () => void) {
      const others = listeners.get(event) ?? new Set()
      listeners.set(event, others.add(listener))
      return () => others.delete(listener)
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value']
  const tell = (event: string) => listeners.get(event)?.forEach(listener => listener())
  return {
    Screen: ({children}: {children: ReactNode}) => (
      <NavigationContext value={navigation}>{children}</NavigationContext>
    ),
    leaveAndReturn: () =>
      act(async () => {
        tell('blur')
        tell('focus')
      }),
  }
}
