import type {TextInputInstance} from 'react-native'

/** For buttons that leave the focus in the field. On phones only fields take it. */
export const KEEPS_FOCUS: object = {}

/** On phones, such a button could not be pressed by a screen reader either. */
export const SKIPPED_BY_KEYS: object = {}

/** Only browsers let keys take the focus to such a button. */
export function returnFocus(_field: TextInputInstance | null) {}
