/** For buttons that leave the focus in the field. A browser takes it away as the mouse goes down. */
export const KEEPS_FOCUS: object = {
  onMouseDown: (event: {preventDefault: () => void}) => event.preventDefault(),
}
