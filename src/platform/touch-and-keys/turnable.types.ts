export type Turnable = {
  /** On to the next, or back. */
  onTurn: (by: 1 | -1) => void
  /** It lies upright, with the next one below. */
  isUpright?: boolean
}
