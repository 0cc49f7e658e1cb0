import {useMemo} from 'react'
import {
  INTERACTION_SOURCE,
  type InteractionAttribution,
} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MoveToClusterSheet, useElementMoveLongPress} from '@/features/clusters'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useOpenInViewer} from '@/ui/opening'
import type {PostCommunity} from './feedPost'
import {useModeration} from './useModeration'

type FeedPostActionsOptions = {
  /** Of all posts: what the viewer pages through. */
  elements: readonly ElementTileItem[]
  loadMore: () => void
  hasMore: boolean
  /** Names the list to the service. */
  contextKey: string
  /** A post, or all of somebody's, has gone from its community. */
  onRemoved?: () => void
}

/** What the cards of a list can do. The overlays are drawn once, beside the list. */
export function useFeedPostActions({
  elements,
  loadMore,
  hasMore,
  contextKey,
  onRemoved,
}: FeedPostActionsOptions) {
  const attribution = useMemo<InteractionAttribution>(
    () => ({source: INTERACTION_SOURCE.Explore, contextId: contextKey}),
    [contextKey],
  )
  const {openMoveSheet, sheetProps} = useElementMoveLongPress({attribution})
  const openInViewer = useOpenInViewer({
    elements,
    loadMore,
    hasMore,
    userInteractionSource: INTERACTION_SOURCE.Explore,
    interactionContextId: contextKey,
  })
  const openPage = useOpenPage()
  const {openMenu, menu} = useModeration(onRemoved)

  const actions = useMemo(
    () => ({
      onOpen: openInViewer,
      onComments: (element: ElementTileItem) => openInViewer(element, {openComments: true}),
      onSave: ({id, slateId}: ElementTileItem) =>
        openMoveSheet(id, slateId ? {slateId} : undefined),
      onAuthorPress: (userId: string) => openPage(Routes.PROFILE, {userId}),
      onCommunityPress: openCommunity,
      onMore: openMenu,
    }),
    [openInViewer, openMoveSheet, openPage, openMenu],
  )

  return {
    /** For the cards; they stay the same functions. */
    actions,
    overlays: (
      <>
        {menu}
        <MoveToClusterSheet {...sheetProps} />
      </>
    ),
  }
}

function openCommunity({id, name}: PostCommunity) {
  navigate('CommunityDetail', {communityId: id, name})
}
