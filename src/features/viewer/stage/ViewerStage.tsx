import {useCallback, useMemo} from 'react'
import {useWindowDimensions} from 'react-native'
import type {ViewerElement} from '@/ui/opening'
import {ElementCarouselTrack} from './ElementCarouselTrack'
import type {PagePresses} from './MediaPage'
import {ViewerItemSlot} from './ViewerItemSlot'

type ViewerStageProps = PagePresses & {
  /** Each id once. */
  elements: readonly ViewerElement[]
  index: number
  firstPlace: number
  isFocused: boolean
  onIndexChange: (index: number) => void
}

/** One element at a time, each as wide as the screen. */
export function ViewerStage({elements, onConnectionsPress, ...track}: ViewerStageProps) {
  const {width} = useWindowDimensions()
  const ids = useMemo(() => elements.map(({id}) => id), [elements])
  const tiles = useMemo(() => new Map(elements.map(tile => [tile.id, tile])), [elements])
  const renderItem = useCallback(
    (id: string, isActive: boolean) => (
      <ViewerItemSlot
        id={id}
        isActive={isActive}
        tile={tiles.get(id)}
        onConnectionsPress={onConnectionsPress}
      />
    ),
    [tiles, onConnectionsPress],
  )

  return <ElementCarouselTrack {...track} ids={ids} width={width} renderItem={renderItem} />
}
