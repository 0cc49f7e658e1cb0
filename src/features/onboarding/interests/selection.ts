export const REQUIRED_TOPICS = 3

/** In the order of choosing. A full selection takes no more. */
export function toggleTopic(selection: readonly string[], id: string): readonly string[] {
  if (selection.includes(id)) return selection.filter(chosen => chosen !== id)
  return selection.length < REQUIRED_TOPICS ? [...selection, id] : selection
}
