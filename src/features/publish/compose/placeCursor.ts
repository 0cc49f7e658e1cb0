import type {TextInputInstance} from 'react-native'

/** Gives the field the focus, with the cursor there. */
export function placeCursor(field: TextInputInstance, position: number) {
  field.focus()
  field.setSelection(position, position)
}
