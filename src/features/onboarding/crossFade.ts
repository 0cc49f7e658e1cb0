/** For a change that swaps all screens. On phones the navigator fades between them. */
export async function crossFade(change: () => void) {
  change()
}
