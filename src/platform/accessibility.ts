import type {ViewProps} from 'react-native'

/**
 * For a view that is drawn but cannot be used now: behind the drawer, on the page beside, fading
 * out. Fingers, keyboards and screen readers all pass over it.
 */
export function outOfReach(isOutOfReach: boolean): ViewProps {
  // Browsers also need `inert`, which React Native's types do not know.
  return isOutOfReach
    ? ({'aria-hidden': true, inert: true, pointerEvents: 'none'} as ViewProps)
    : NOTHING
}

const NOTHING = {}

/** For the chosen one of several buttons, such as the tab of the page that shows. */
export function chosen(isChosen: boolean): ViewProps {
  // Phones read the first aloud, browsers the second.
  return {'aria-selected': isChosen, 'aria-current': isChosen} as ViewProps
}
