import {useCallback} from 'react'
import {StyleSheet} from 'react-native'
import Animated from 'react-native-reanimated'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {outOfReach} from '@/platform/accessibility'
import {Routes} from '@/platform/pages/routes'
import {useIsInFront} from '@/platform/pages/useIsInFront'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {elementViewerRouteParams, openElementViewerFromList} from '@/ui/opening'
import {ClusterSimilarPage} from './ClusterSimilarPage'
import type {useSimilarPage} from './useSimilarPage'

type SimilarLayerProps = {
  clusterId: string
  page: ReturnType<typeof useSimilarPage>
  topInset: number
}

/** Holds the see-similar page, which waits below the window while it is closed. */
export function SimilarLayer({clusterId, page, topInset}: SimilarLayerProps) {
  const openPage = useOpenPage()
  const isFocused = useIsInFront()
  const {isOpen, pageStyle, pageProps} = page

  const openElement = useCallback(
    (element: ElementTileItem, list: readonly ElementTileItem[]) => {
      openElementViewerFromList(
        element,
        list,
        opening => openPage(Routes.ELEMENTS_VIEWER, elementViewerRouteParams(opening)),
        {
          userInteractionSource: INTERACTION_SOURCE.ClusterRecommendations,
          interactionContextId: clusterId,
        },
      )
    },
    [openPage, clusterId],
  )

  return (
    <Animated.View
      {...outOfReach(!isOpen)}
      style={[StyleSheet.absoluteFill, {paddingTop: topInset}, pageStyle]}
    >
      <ClusterSimilarPage
        {...pageProps}
        clusterId={clusterId}
        active={isOpen && isFocused}
        onElementPress={openElement}
      />
    </Animated.View>
  )
}
