import type {SkImage} from '@shopify/react-native-skia'
import {useEffect, useState} from 'react'
import {decodePicture} from '@/ui/drawing/decodePicture'

let latest: {uri: string; decoding: Promise<SkImage | null>} | undefined

/** The whole editor shows one photo at a time: all its views share it, and only it is kept. */
export function useDecodedPhoto(uri: string): SkImage | null {
  const [photo, setPhoto] = useState<{uri: string; image: SkImage | null}>()

  useEffect(() => {
    let isWanted = true
    if (latest?.uri !== uri) latest = {uri, decoding: decodePicture({uri})}
    latest.decoding.then(
      image => isWanted && setPhoto({uri, image}),
      () => {},
    )
    return () => {
      isWanted = false
    }
  }, [uri])

  return photo?.uri === uri ? photo.image : null
}
