import type {ElementTileItem} from '@/data/repositories/records/elements'
import {aPicture} from '../aPicture'

const COUNT = 5_000

/** Like the feed: mostly pictures, some videos, albums, links, notes and addresses. */
export const elements = Array.from({length: COUNT}, (_, index) => anElement(index))

function anElement(index: number): ElementTileItem {
  const picture = aPicture(index)
  const kind = index % 20
  if (kind === 3) return {...picture, isVideo: true}
  if (kind === 7) return {...picture, mediaCount: 4}
  if (kind === 9) return {...picture, link: {url: `https://site-${index}.example/article`}}
  if (kind === 11) return {...picture, nsfw: 'SUGGESTIVE'}
  if (kind === 13) return withText(picture, 'note', '# Glaze\n- two parts **ash**\n- one part clay')
  if (kind === 17) return withText(picture, 'url', `https://www.site-${index}.example/page`)
  return picture
}

function withText(picture: ElementTileItem, kind: 'note' | 'url', body: string): ElementTileItem {
  return {...picture, image: {uri: ''}, blurHash: undefined, aspectRatio: 1, text: {kind, body}}
}
