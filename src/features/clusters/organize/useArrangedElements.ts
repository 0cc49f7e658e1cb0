import {useMemo, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ReorderMove} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {useToastStore} from '@/ui/feedback'
import {arrangementOf, shownOrder, withMove, withNews, withSettledMove} from './arrangement'

type ArrangedElements = {
  /** As the service sends them. */
  elements: readonly ElementTileItem[]
  sendMove: (orderedIds: string[], move: ReorderMove) => Promise<void>
  /** Asks the service for the true order after a refused move. */
  refresh: () => void
}

/** Shows each move at once and tells the service of them in turn; a refused one is taken back. */
export function useArrangedElements({elements, sendMove, refresh}: ArrangedElements) {
  const {t} = useTranslation()
  const [arrangement, setArrangement] = useState(() => arrangementOf(elements))
  const lastRequest = useRef(Promise.resolve())
  const current = arrangement.sent === elements ? arrangement : withNews(arrangement, elements)
  if (current !== arrangement) setArrangement(current)
  const arranged = useMemo(() => shownOrder(current), [current])

  function reorder(_visibleIds: string[], move: ReorderMove) {
    const orderedIds = shownOrder(withMove(current, move)).map(({id}) => id)
    const owner = useSessionStore.getState().user
    const settle = (isMade: boolean) => setArrangement(held => withSettledMove(held, isMade))
    setArrangement(held => withMove(held, move))

    lastRequest.current = lastRequest.current.then(async () => {
      // Nothing goes out in the next user's name.
      if (useSessionStore.getState().user?.id !== owner?.id) return
      try {
        await sendMove(orderedIds, move)
        settle(true)
      } catch {
        settle(false)
        useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})
        refresh()
      }
    })
  }
  return {arranged, reorder}
}
