import type {ElementTileItem} from '@/data/repositories/records/elements'
import {remember, tileOfSeed} from '../elements'
import {SEED_POOL, seedFrom} from '../seeds'
import {mockStringHash} from '../stringHash'

export function mockSimilarElements(elementId: string): ElementTileItem[] {
  const hash = mockStringHash(elementId)
  return Array.from({length: 12}, (_, place) =>
    remember(
      tileOfSeed(
        `${elementId}-rel-${place}`,
        seedFrom(SEED_POOL, hash + 3 * place),
        place % 5 === 1,
      ),
    ),
  )
}
