import {Asset} from 'expo-asset'
import {useRef, useState} from 'react'
import {type ScrollViewInstance, Text, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {mocks} from '@/data/mock/pictures'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {OrganizeGrid} from '@/features/clusters/organize/OrganizeGrid'
import {toPublishMedia} from '@/features/publish/album/toPublishMedia'
import {MediaStrip} from '@/features/publish/media-strip/MediaStrip'
import {useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {ElementGrid} from '@/ui/feed'
import {Shelf, Stage} from '../Shelf'

const RATIOS = [0.75, 1.3, 1, 0.6, 1.5, 0.8, 1.1]

const prints = Array.from({length: 500}, (_, index) => aPrint(index))

function aPrint(index: number): ElementTileItem {
  return {
    id: `${index + 1}`,
    image: mocks[index % mocks.length] ?? {uri: ''},
    aspectRatio: RATIOS[index % RATIOS.length] ?? 1,
    mediaCount: 1,
    isVideo: false,
  }
}

function aPhoto(picture: number, index: number) {
  const {uri} = Asset.fromModule(picture)
  const photo = {uri, filename: 'photo.jpg', width: 3, height: 4, duration: 0}
  return toPublishMedia({...photo, id: `photo-${index}`, mediaType: 'photo'})
}

export function ArrangingRoom() {
  const [media, setMedia] = useState(() => mocks.map(aPhoto))
  const [opened, setOpened] = useState('none')

  return (
    <>
      <Collection />
      <Shelf label={`media of a post; opened: ${opened}`}>
        <View style={{width: '100%', marginHorizontal: -16}}>
          <MediaStrip
            media={media}
            canAdd
            onOpen={position => setOpened(`${position + 1}`)}
            onRemove={removed => setMedia(media.filter(({id}) => id !== removed))}
            onReorder={ids => setMedia(inOrder(media, ids))}
            onAdd={() => setMedia([...media, aPhoto(mocks[0], media.length)])}
          />
        </View>
      </Shelf>
    </>
  )
}

/** A long press on a tile begins to organize. */
function Collection() {
  const {colors, typography} = useTheme()
  const listRef = useRef<ScrollViewInstance>(null)
  const scrollY = useSharedValue(0)
  const [elements, setElements] = useState<readonly ElementTileItem[]>(prints)
  const [selectedIds, setSelectedIds] = useState<ReadonlySet<string>>()
  const [lastMove, setLastMove] = useState('none')

  function toggle(id: string) {
    const after = new Set(selectedIds)
    if (!after.delete(id)) after.add(id)
    setSelectedIds(after)
  }

  const header = (
    <Text style={[typography.heading.xl, {padding: 24, color: colors.primary}]}>
      A table full of prints
    </Text>
  )
  return (
    <>
      <Shelf label={`ticked: ${selectedIds?.size ?? 'not organizing'}; last move: ${lastMove}`}>
        <Button
          size="small"
          text="done"
          disabled={!selectedIds}
          onPress={() => setSelectedIds(undefined)}
        />
      </Shelf>
      <Stage height={600}>
        <ElementGrid
          elements={elements}
          header={header}
          headerHeight={0}
          listRef={listRef}
          scrollY={scrollY}
          scrollEnabled={!selectedIds}
          isRefreshing={false}
          onRefresh={ignore}
          onEndReached={ignore}
          onPressElement={ignore}
          onLongPressElement={({id}) => setSelectedIds(new Set([id]))}
        />
        {selectedIds && (
          <OrganizeGrid
            elements={elements}
            header={header}
            contentPaddingBottom={79}
            coveredList={listRef}
            scrollY={scrollY}
            selectedIds={selectedIds}
            onToggle={toggle}
            onReorder={(ids, {elementId, insertAfterElementId}) => {
              setElements(inOrder(elements, ids))
              setLastMove(`${elementId} after ${insertAfterElementId}`)
            }}
          />
        )}
      </Stage>
    </>
  )
}

function inOrder<Item extends {id: string}>(elements: readonly Item[], ids: readonly string[]) {
  const byId = new Map(elements.map(element => [element.id, element]))
  return ids.flatMap(id => byId.get(id) ?? [])
}

function ignore() {}
