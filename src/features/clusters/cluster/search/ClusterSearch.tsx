import {useCallback, useState} from 'react'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MasonryTile, tileHeight} from '@/ui/elements'
import {useVisibleElements} from '@/ui/feed'
import {ScopedSearchOverlay} from '@/ui/scoped-search'
import {MoveToClusterSheet} from '../../save/MoveToClusterSheet'
import {useElementMoveLongPress} from '../../save/useElementMoveLongPress'
import {clusterAttribution} from '../clusterAttribution'
import {useOpenClusterElement} from '../useOpenClusterElement'
import {useClusterSearchElements} from './useClusterSearchElements'

type ClusterSearchProps = {
  cluster: ClusterDetailsInfo
  onClose: () => void
  onBack: () => void
}

/** Looks for elements within a collection. */
export function ClusterSearch({cluster, onClose, onBack}: ClusterSearchProps) {
  const [term, setTerm] = useState('')
  const attribution = clusterAttribution(cluster)
  const list = useClusterSearchElements(cluster.id, term)
  const elements = useVisibleElements(list.elements)
  useLookFurther(list, elements.length === 0)
  const openElement = useOpenClusterElement({elements, list, cluster})
  const {onLongPressElement, sheetProps} = useElementMoveLongPress({attribution})

  const renderItem = useCallback(
    (element: ElementTileItem, width: number) => (
      <MasonryTile
        element={element}
        width={width}
        onPress={openElement}
        onLongPress={({id}) => onLongPressElement(id)}
      />
    ),
    [openElement, onLongPressElement],
  )
  return (
    <>
      <ScopedSearchOverlay
        name={cluster.name}
        badgeImage={cluster.cover}
        onTermChange={setTerm}
        results={elements}
        heightOf={tileHeight}
        renderItem={renderItem}
        onEndReached={list.fetchMore}
        onClose={onClose}
        onBack={onBack}
      />
      <MoveToClusterSheet {...sheetProps} />
    </>
  )
}
