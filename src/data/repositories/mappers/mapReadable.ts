import type {Maybe} from './maybe'

/** Leaves out what is null or cannot be read: one broken entry never takes the others along. */
export function mapReadable<Answer, Item>(
  answers: Maybe<readonly Answer[]>,
  map: (answer: Answer) => Maybe<Item>,
): Item[] {
  return (answers ?? []).flatMap(answer => {
    try {
      const item = map(answer)
      return item == null ? [] : [item]
    } catch {
      return []
    }
  })
}
