import type {TextInputInstance} from 'react-native'

/** Gives the field the focus, with the cursor there. */
export function placeCursor(field: TextInputInstance, position: number) {
  const element = field as unknown as HTMLTextAreaElement
  element.focus()
  element.setSelectionRange(position, position)
}
