import type {ViewProps} from 'react-native'

/**
 * For a view that is drawn but cannot be used now: behind the drawer, on the page beside, fading
 * out. Fingers, keyboards and screen readers all pass over it.
 */
export function outOfReach(isOutOfReach: boolean): ViewProps {
  return isOutOfReach ? OUT_OF_REACH : NOTHING
}

const OUT_OF_REACH = {
  'aria-hidden': true,
  // Scroll views on phones don't know the other name.
  importantForAccessibility: 'no-hide-descendants',
  // Browsers need it, though React Native's types do not know it.
  inert: true,
  pointerEvents: 'none',
} as ViewProps
const NOTHING = {}

/** For the chosen one of several buttons, such as the tab of the page that shows. */
export function chosen(isChosen: boolean): ViewProps {
  // Phones read the first aloud, browsers the second.
  return {'aria-selected': isChosen, 'aria-current': isChosen} as ViewProps
}

/** For a button that stays pressed, such as that of a like. */
export function pressed(isPressed: boolean): ViewProps {
  // Phones know nothing of the second, and browsers nothing of the first.
  return {accessibilityState: {selected: isPressed}, 'aria-pressed': isPressed} as ViewProps
}
