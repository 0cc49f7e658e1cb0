import type {TextInputInstance} from 'react-native'

/** For buttons that leave the focus in the field. A browser takes it away as the mouse goes down. */
export const KEEPS_FOCUS: object = {
  onMouseDown: (event: {preventDefault: () => void}) => event.preventDefault(),
}

export const SKIPPED_BY_KEYS: object = {tabIndex: -1}

/** After a press by keys, which had taken the focus to a button that is disabled now. */
export function returnFocus(field: TextInputInstance | null) {
  // Fingers leave no visible focus, and would get a keyboard that they have not asked for.
  if (document.querySelector(':focus-visible')) field?.focus()
}
