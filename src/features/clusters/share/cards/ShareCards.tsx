import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ImageSource} from '@/data/repositories/records/images'
import type {Size} from '@/platform/geometry'
import {getHexColorFromBlurHash} from '@/platform/pictures/blurHash'
import {whenIdle} from '@/platform/whenIdle'
import {Pager} from '@/ui/pager'
import {CardPlaceholder} from './CardPlaceholder'
import {type CardCanvas, ShareClusterCard} from './ShareClusterCard'
import {CLUSTER_SHARE_TEMPLATES} from './templates'
import {useCardTexts} from './useCardTexts'
import {useShareCardImages} from './useShareCardImages'

export type SharedCluster = {
  /** Their pictures make the cards. */
  elements: readonly ElementTileItem[]
  /** Empty for a profile. */
  clusterName: string
  /** Without "@". */
  ownerUsername: string
  ownerAvatar: ImageSource | null
}

type ShareCardsProps = SharedCluster & {
  size: Size
  page: number
  onPageSelected: (page: number) => void
  /** One for each template. */
  canvases: readonly CardCanvas[]
}

/** The same pictures in four ways, side by side. */
export function ShareCards({size, page, onPageSelected, canvases, ...cluster}: ShareCardsProps) {
  const offset = useSharedValue(0)
  const {elements, clusterName, ownerUsername, ownerAvatar} = cluster
  const cardImages = useShareCardImages(elements, ownerAvatar)
  const texts = useCardTexts(clusterName, ownerUsername)
  const cardCount = useCardCount(page, cardImages !== null)
  const blurHash = elements.find(element => element.blurHash)?.blurHash

  return (
    <Pager offset={offset} onPageSelected={onPageSelected}>
      {CLUSTER_SHARE_TEMPLATES.map((template, index) => (
        <View key={template} style={styles.page}>
          {cardImages && index < cardCount ? (
            <ShareClusterCard
              template={template}
              size={size}
              {...cardImages}
              texts={texts}
              backgroundColor={getHexColorFromBlurHash(blurHash)}
              isActive={index === page}
              canvasRef={canvases[index]!}
            />
          ) : (
            <CardPlaceholder size={size} />
          )}
        </View>
      ))}
    </Pager>
  )
}

/**
 * Each card needs a drawing surface of its own, and those cost time and memory. So the first one
 * comes alone, and the next is made ready while the user looks at the one before.
 */
function useCardCount(page: number, isFirstReady: boolean) {
  const [count, setCount] = useState(1)
  const wantedCount = isFirstReady ? page + 2 : 1
  useEffect(() => {
    if (count < wantedCount) return whenIdle(() => setCount(wantedCount))
    return undefined
  }, [count, wantedCount])
  return count
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
