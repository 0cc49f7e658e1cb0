import {useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {mocks} from '@/data/mock/pictures'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {InfiniteCanvas} from '@/features/canvas/InfiniteCanvas'
import {encodeSolidBlurHash} from '@/platform/pictures/blurHash'
import {Shelf} from '../Shelf'

const COLORS = [
  '#8f8a62',
  '#3c4c5e',
  '#8f5a3f',
  '#b8b29a',
  '#5c3a30',
  '#9a8f7a',
  '#6f7f8a',
  '#a89878',
]
const SERVICE_MS = 700

/** Any element has others like it, in an order of its own. */
const similarTo = (seed: number) =>
  Array.from({length: 400}, (_, index) => anElement(index, (index * 3 + seed) % mocks.length))

const forYou = {key: 'for-you', elements: similarTo(0), slot: null as number | null}

export function CanvasRoom() {
  const {height} = useWindowDimensions()
  const [dataset, setDataset] = useState(forYou)
  const [seedId, setSeedId] = useState<string | null>(null)
  const [isRefining, setRefining] = useState(false)
  const [news, setNews] = useState('nothing')

  function refine(seed: ElementTileItem, slot: number) {
    setSeedId(seed.id)
    setRefining(true)
    setTimeout(() => {
      const others = similarTo(slot + 1).map(element => ({
        ...element,
        id: `${seed.id}>${element.id}`,
      }))
      setDataset({key: seed.id, elements: others.toSpliced(slot, 0, seed), slot})
      setRefining(false)
    }, SERVICE_MS)
  }

  return (
    <>
      <View style={{height, marginHorizontal: -16}}>
        <InfiniteCanvas
          elements={dataset.elements}
          datasetKey={dataset.key}
          focusElementIndex={dataset.slot}
          focusSourceIndex={dataset.slot}
          currentSeedElementId={seedId}
          isRefiningSimilar={isRefining}
          hasMore={false}
          isLoadingMore={false}
          onFocusElement={refine}
          onOpenElement={({id}) => setNews(`${id} opened`)}
          onLongPressElement={({id}) => setNews(`${id} held`)}
        />
      </View>
      <Shelf label={`last: ${news}`}>{null}</Shelf>
    </>
  )
}

function anElement(index: number, picture: number): ElementTileItem {
  return {
    id: `${index}`,
    image: mocks[picture] ?? {uri: ''},
    aspectRatio: 0.6 + ((index * 7) % 10) / 10,
    mediaCount: 1,
    isVideo: false,
    blurHash: encodeSolidBlurHash(COLORS[picture] ?? '#888888') ?? undefined,
  }
}
