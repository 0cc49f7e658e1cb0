import type {SkImage} from '@shopify/react-native-skia'
import {useState} from 'react'
import {AVATARS, grid, mocks, slides} from '@/data/mock/pictures'
import {ShareCanvasSheet} from '@/features/clusters/share/ShareCanvasSheet'
import {ShareClusterSheet} from '@/features/clusters/share/ShareClusterSheet'
import {PROFILE_URL_BASE} from '@/platform/outside/webLinks'
import {Button} from '@/ui/buttons'
import {loadDrawingLibrary} from '@/ui/drawing/loadDrawingLibrary'
import {Shelf} from '../Shelf'

const BLUR_HASH = 'LKN]Rv%2Tw=w]~RBVZRi};RPxuwH'

const names: Record<string, {clusterName: string; ownerUsername: string}> = {
  Latin: {clusterName: 'Quiet ceramics', ownerUsername: 'ada.kiln'},
  Vietnamese: {clusterName: 'Gốm sứ Bát Tràng', ownerUsername: 'nguyễn'},
  Chinese: {clusterName: '安静的陶器', ownerUsername: '小雨'},
  Japanese: {clusterName: '静かな器と骨董', ownerUsername: 'みかん'},
  Korean: {clusterName: '고요한 도자기', ownerUsername: '하늘'},
  Arabic: {clusterName: 'خزف هادئ', ownerUsername: 'نور'},
  emoji: {clusterName: 'Home 🏡 & kiln 🔥👩🏽‍🎨', ownerUsername: 'ada🌿'},
  long: {
    clusterName: 'Everything that I ever found by the sea',
    ownerUsername: 'theodora.of.the.kiln',
  },
  profile: {clusterName: '', ownerUsername: 'ada.kiln'},
  empty: {clusterName: 'Nothing yet', ownerUsername: 'ada.kiln'},
}

const pictures = [...mocks, ...grid, ...slides]

const elements = Array.from({length: 30}, (_, index) => ({
  id: `element-${index}`,
  image: pictures[index % pictures.length]!,
  aspectRatio: 1,
  mediaCount: 1,
  isVideo: false,
  blurHash: BLUR_HASH,
}))

const owner = {link: `${PROFILE_URL_BASE}ada.kiln`, ownerAvatar: AVATARS[0]}

export function ShareCardsRoom() {
  const [shown, setShown] = useState<string>()
  const [last = 'Latin', setLast] = useState<string>()

  return (
    <>
      <Shelf label="Names in">
        {Object.keys(names).map(name => (
          <Button
            key={name}
            size="small"
            variant="secondary"
            text={name}
            onPress={() => {
              setShown(name)
              setLast(name)
            }}
          />
        ))}
      </Shelf>
      <ShareClusterSheet
        {...owner}
        {...names[last]!}
        visible={shown !== undefined}
        onClose={() => setShown(undefined)}
        elements={last === 'empty' ? [] : elements}
      />
      <CanvasShelf />
    </>
  )
}

function CanvasShelf() {
  const [isShown, setShown] = useState(false)
  const [snapshot, setSnapshot] = useState<SkImage | null>(null)

  async function takePicture() {
    await loadDrawingLibrary()
    const {decodePicture} = await import('@/ui/drawing/decodePicture')
    setSnapshot(await decodePicture(mocks[0]))
    setShown(true)
  }

  return (
    <Shelf label="a canvas">
      <Button size="small" variant="secondary" text="canvas" onPress={takePicture} />
      <ShareCanvasSheet
        {...owner}
        visible={isShown}
        onClose={() => setShown(false)}
        snapshot={snapshot}
        title=""
        ownerUsername="ada.kiln"
      />
    </Shelf>
  )
}
