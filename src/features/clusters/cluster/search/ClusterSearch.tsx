import {useCallback, useState} from 'react'
import type {InteractionAttribution} from '@/data/repositories/interactionSource'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {ScopedSearchOverlay} from '@/features/search'
import {MasonryTile, tileHeight} from '@/ui/elements'
import {useVisibleElements} from '@/ui/feed'
import {useOpenClusterElement} from '../useOpenClusterElement'
import {useClusterSearch} from './useClusterSearch'

type ClusterSearchProps = {
  cluster: ClusterDetailsInfo
  attribution: InteractionAttribution
  onHoldElement: (elementId: string) => void
  onClose: () => void
  onBack: () => void
}

/** Looks for elements within a collection. */
export function ClusterSearch({
  cluster,
  attribution,
  onHoldElement,
  onClose,
  onBack,
}: ClusterSearchProps) {
  const [term, setTerm] = useState('')
  const list = useClusterSearch(cluster.id, term)
  const elements = useVisibleElements(list.elements)
  const openElement = useOpenClusterElement({elements, list, attribution})

  const renderItem = useCallback(
    (element: ElementTileItem, width: number) => (
      <MasonryTile
        element={element}
        width={width}
        onPress={openElement}
        onLongPress={({id}) => onHoldElement(id)}
      />
    ),
    [openElement, onHoldElement],
  )
  return (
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
  )
}
