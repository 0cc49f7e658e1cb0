import {useCallback, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View, type ViewInstance} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import {type SharedValue, useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {tileHeight} from '@/ui/elements'
import {useTileRenderer, useOthersElements} from '@/ui/feed'
import {GRID_PREFETCH_START_INDEX, tilePrefetchSource} from '@/ui/images'
import {useImpressionTracking} from '@/ui/impressions'
import {getBarReservedSpace} from '@/ui/layout'
import {Masonry, useImagePrefetch} from '@/ui/lists'
import {useTouchClaim} from '@/ui/refresh'
import {MoveToClusterSheet} from '../save/MoveToClusterSheet'
import {useElementMoveLongPress} from '../save/useElementMoveLongPress'
import {usePullDown} from './usePullDown'
import {useSimilarElements} from './useSimilarElements'

type ClusterSimilarPageProps = {
  clusterId: string
  progress: SharedValue<number>
  pageDistance: number
  /** A finger has sent the page back. */
  onReturn: () => void
  onElementPress: (element: ElementTileItem, list: readonly ElementTileItem[]) => void
  /** The user sees the page. */
  active: boolean
}

/** What goes with a collection. From its top it can be pulled down to be rid of it. */
export function ClusterSimilarPage({clusterId, ...page}: ClusterSimilarPageProps) {
  const styles = useStyles()
  const similar = useSimilarElements(clusterId)

  if (!similar) {
    return (
      <View style={styles.middle}>
        <LogoSpinner size={24} />
      </View>
    )
  }
  return <SimilarElements {...page} clusterId={clusterId} similar={similar} />
}

type SimilarElementsProps = ClusterSimilarPageProps & {similar: readonly ElementTileItem[]}

function SimilarElements({
  clusterId,
  similar,
  onElementPress,
  active,
  ...pullable
}: SimilarElementsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const view = useRef<ViewInstance>(null)
  const scrollY = useSharedValue(0)
  const {gesture, isPulling} = usePullDown({...pullable, scrollY})
  useTouchClaim(view, () => isPulling.get() === true)
  const elements = useOthersElements(similar)

  return (
    <GestureDetector gesture={gesture}>
      <View ref={view} style={styles.filling}>
        {elements.length === 0 ? (
          <View style={styles.middle}>
            <Text style={styles.title}>{t('cluster.noSimilarElements')}</Text>
            <Text style={styles.hint}>{t('cluster.noSimilarElementsHint')}</Text>
          </View>
        ) : (
          <SimilarGrid
            clusterId={clusterId}
            elements={elements}
            onElementPress={onElementPress}
            active={active}
            scrollY={scrollY}
          />
        )}
      </View>
    </GestureDetector>
  )
}

type SimilarGridProps = Pick<ClusterSimilarPageProps, 'clusterId' | 'onElementPress' | 'active'> & {
  elements: readonly ElementTileItem[]
  /** Is kept at the grid's offset. */
  scrollY: SharedValue<number>
}

function SimilarGrid({clusterId, elements, onElementPress, active, scrollY}: SimilarGridProps) {
  const {bottom} = useSafeAreaInsets()
  const source = INTERACTION_SOURCE.ClusterRecommendations
  const {onLongPressElement, sheetProps} = useElementMoveLongPress({
    attribution: {source, contextId: clusterId},
  })
  const viewabilityPairs = useImpressionTracking<ElementTileItem>({
    enabled: active,
    userInteractionSource: source,
    contextId: clusterId,
  })
  useImagePrefetch(elements, {startIndex: GRID_PREFETCH_START_INDEX, getUri: tilePrefetchSource})
  const followScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.set(contentOffset.y)
  })

  const renderTile = useTileRenderer(
    useCallback(element => onElementPress(element, elements), [onElementPress, elements]),
    useCallback(({id}) => onLongPressElement(id), [onLongPressElement]),
  )
  return (
    <>
      <Masonry
        testID="similar-elements"
        items={elements}
        heightOf={tileHeight}
        renderTile={renderTile}
        viewabilityPairs={viewabilityPairs}
        scrollHandlers={[followScroll]}
        scrollEventThrottle={16}
        contentContainerStyle={{paddingBottom: getBarReservedSpace(bottom)}}
      />
      <MoveToClusterSheet {...sheetProps} />
    </>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  filling: {flex: 1},
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    padding: spacing.xl,
  },
  title: {...typography.largePlus, textAlign: 'center', color: colors.primary},
  hint: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
