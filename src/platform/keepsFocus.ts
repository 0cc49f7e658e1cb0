/** For buttons that leave the focus in the field. On phones only fields take it. */
export const KEEPS_FOCUS: object = {}
