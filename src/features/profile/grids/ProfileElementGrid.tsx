import {memo, useCallback} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MasonryTile, tileHeight} from '@/ui/elements'
import {Masonry} from '@/ui/lists'
import type {ListBelowHeader} from '../header/useProfileHeader'

type ProfileElementGridProps = ListBelowHeader & {
  elements: readonly ElementTileItem[]
  onElementPress: (element: ElementTileItem) => void
}

export const ProfileElementGrid = memo(function ProfileElementGrid({
  elements,
  onElementPress,
  scrollHandler,
  ...list
}: ProfileElementGridProps) {
  const renderTile = useCallback(
    (element: ElementTileItem, {width}: {width: number}) => (
      <MasonryTile element={element} width={width} onPress={onElementPress} />
    ),
    [onElementPress],
  )

  return (
    <Masonry
      {...list}
      testID="profile-elements"
      columnCount={3}
      items={elements}
      heightOf={tileHeight}
      renderTile={renderTile}
      scrollHandlers={[scrollHandler]}
      scrollEventThrottle={16}
    />
  )
})
