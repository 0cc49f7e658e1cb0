import {useRef, useState} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {CursorPage} from '@/data/repositories/records/pages'
import {repositories} from '@/data/repositories/repositories'
import type {CanvasFocusRequest} from '../useSeedFocus'
import {CANVAS_PAGE_SIZE} from '../world/layout'
import {seedDataset} from './canvasDataset'
import {createRecentPages} from './recentPages'
import {useGrowingDataset} from './useGrowingDataset'

/** The world that a tapped tile makes around itself. */
export function useSimilarDataset() {
  const {setDataset, ...similar} = useGrowingDataset()
  const [seedId, setSeedId] = useState<string | null>(null)
  const [isRefining, setIsRefining] = useState(false)
  const [focusRequest, setFocusRequest] = useState<CanvasFocusRequest | null>(null)
  const [pages] = useState(() => createRecentPages<CursorPage<ElementTileItem>>())
  const lastRequest = useRef(0)

  function show(seed: ElementTileItem, slot: number, page: CursorPage<ElementTileItem>) {
    pages.keep(seed.id, page)
    setDataset(
      seedDataset({
        key: `similar:${seed.id}:${lastRequest.current}`,
        seed,
        slot,
        page,
        loadPage: cursor => repositories.element.getRelated(seed.id, cursor, CANVAS_PAGE_SIZE),
      }),
    )
  }

  /** The seed stays the current one, even if what is like it does not come. */
  async function refine(seed: ElementTileItem, slot: number, turnsTo = false) {
    const requestId = ++lastRequest.current
    setSeedId(seed.id)
    setFocusRequest(null)
    const known = turnsTo ? pages.get(seed.id) : undefined
    setIsRefining(!known)
    try {
      const page = known ?? (await repositories.element.getRelated(seed.id, null, CANVAS_PAGE_SIZE))
      if (requestId !== lastRequest.current) return
      show(seed, slot, page)
      if (turnsTo) setFocusRequest({elementId: seed.id, requestId, sourceIndex: slot})
    } catch {
      // The world stays as it was.
    }
    if (requestId === lastRequest.current) setIsRefining(false)
  }

  return {
    ...similar,
    seedId,
    isRefining,
    focusRequest,
    /** For a tile of the canvas, which keeps its slot. */
    refine: (seed: ElementTileItem, slot: number) => void refine(seed, slot),
    /** For a seed of before: the canvas turns to it. */
    showAgain: (seed: ElementTileItem) => void refine(seed, 0, true),
  }
}
