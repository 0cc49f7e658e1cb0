import {useState} from 'react'
import {View} from 'react-native'
import {mocks} from '@/data/mock/pictures'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {encodeSolidBlurHash} from '@/platform/pictures/blurHash'
import {Button} from '@/ui/buttons'
import {
  LinkFallbackCard,
  MasonryBlurHashOverlay,
  MasonryTile,
  NoteElement,
  TextElementView,
  tileHeight,
} from '@/ui/elements'
import {Masonry} from '@/ui/lists'
import {Shelf, Stage} from '../Shelf'

const NOTE = `# Celadon
Two parts **wood ash**, one part clay, *slowly* cooled.

1. Sieve twice
2. Dip for three seconds
- no brush
- no wax`

const kinds: Partial<ElementTileItem>[] = [
  {id: 'picture', aspectRatio: 0.8},
  {id: 'video', aspectRatio: 1.2, isVideo: true, mediaCount: 3},
  {id: 'album', aspectRatio: 1, mediaCount: 3},
  {id: 'blurred', aspectRatio: 0.8, nsfw: 'SUGGESTIVE'},
  {
    id: 'article',
    link: {url: 'https://kiln.example/ash', articleTitle: 'What ash does to a glaze'},
  },
  {id: 'site', link: {url: 'https://www.kiln.example/ash'}},
  {id: 'note', image: {uri: ''}, text: {kind: 'note', body: NOTE}},
  {id: 'address', image: {uri: ''}, text: {kind: 'url', body: 'https://www.kiln.example/ash'}},
  {id: 'bare address', image: {uri: ''}, text: {kind: 'url', body: 'kiln.example/ash'}},
  {id: 'still loading', aspectRatio: 1.4, image: {uri: ''}, blurHash: aBlurHash('#7a8b6f')},
]

const LONG_WORD = 'Steinzeugglasurbrennofentemperaturmessung'
const unreachable = {uri: 'https://nowhere.invalid/picture.jpg'}

/** What services and people send at times. */
const oddities: Partial<ElementTileItem>[] = [
  {id: 'picture that fails', image: unreachable, blurHash: aBlurHash('#8f6a5a')},
  {id: 'failing picture of no colour', image: unreachable, aspectRatio: 2},
  {id: 'broken colour', image: unreachable, blurHash: 'L~', aspectRatio: 2},
  {id: 'covered, failing', image: unreachable, nsfw: 'EXPLICIT', blurHash: aBlurHash('#5a6a8f')},
  {id: 'empty note', text: {kind: 'note', body: ''}, aspectRatio: 2},
  {id: 'long word', text: {kind: 'note', body: `# ${LONG_WORD}\n1. ${LONG_WORD}\n- ${LONG_WORD}`}},
  {
    id: 'from right to left',
    text: {kind: 'note', body: '# رماد الخشب\nجزآن من **الرماد**\n- جزء من الطين'},
  },
  {id: 'long note', text: {kind: 'note', body: `${LONG_WORD} `.repeat(99)}},
  {id: 'long domain', text: {kind: 'url', body: `https://${LONG_WORD}.example/a`}},
  {id: 'strange scheme', text: {kind: 'url', body: `javascript:${LONG_WORD}()`}},
  {id: 'long title', link: {url: 'kiln:a', articleTitle: `${LONG_WORD} ${LONG_WORD}`}},
  {id: 'site of no address', link: {url: ''}},
]

const elements = kinds.map(anElement)
const oddElements = oddities.map(anElement)

function anElement(kind: Partial<ElementTileItem>, index: number): ElementTileItem {
  return {
    id: `${index}`,
    image: mocks[index % mocks.length] ?? {uri: ''},
    aspectRatio: 1,
    mediaCount: 1,
    isVideo: false,
    ...kind,
  }
}

export function TilesRoom() {
  const [pressed, setPressed] = useState('none')
  const [isLoading, setLoading] = useState(false)
  const renderTile = (element: ElementTileItem, {width}: {width: number}) => (
    <MasonryTile
      element={element}
      width={width}
      onPress={({id}) => setPressed(id)}
      onLongPress={({id}) => setPressed(`${id}, for long`)}
    />
  )

  return (
    <>
      <Shelf label={`every kind of tile; touched: ${pressed}`}>
        <Stage height={1180}>
          <Masonry items={elements} heightOf={tileHeight} renderTile={renderTile} />
          {isLoading && <MasonryBlurHashOverlay elements={elements} background="opaque" />}
        </Stage>
      </Shelf>
      <Button
        text="Cover by colours"
        size="regular"
        fitContent
        onPress={() => setLoading(!isLoading)}
      />
      <Shelf label="odd ones">
        <Stage height={1250}>
          <Masonry items={oddElements} heightOf={tileHeight} renderTile={renderTile} />
          {isLoading && <MasonryBlurHashOverlay elements={oddElements} background="opaque" />}
        </Stage>
      </Shelf>
      <Shelf label="as the viewer shows them">
        <View style={{width: '100%', height: 240}}>
          <LinkFallbackCard
            domain="kiln.example"
            address="https://kiln.example"
            showsSourceButton
          />
        </View>
        <NoteElement markdown={NOTE} isOnDetailsView />
        <TextElementView text={{kind: 'url', body: 'https://www.x.com/kiln/status/1'}} large />
      </Shelf>
    </>
  )
}

function aBlurHash(color: string) {
  return encodeSolidBlurHash(color) ?? undefined
}
