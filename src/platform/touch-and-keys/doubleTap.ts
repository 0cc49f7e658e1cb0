/** For so long, another tap still belongs to the one before. */
export const DOUBLE_TAP_MS = 300
