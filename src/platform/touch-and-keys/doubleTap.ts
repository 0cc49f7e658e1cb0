/** How long a second tap may take that is meant for the same thing as the first. */
export const DOUBLE_TAP_MS = 300
