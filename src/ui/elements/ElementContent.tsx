import {StyleSheet} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {AppImage, gridThumbnailSource, tileThumbCacheKey} from '@/ui/images'
import {LinkElement} from './LinkElement'
import {LinkFallbackCard} from './LinkFallbackCard'
import {getLinkFallbackDomain, getLinkLabel, hasLinkFooter} from './links'
import {NoteElement} from './NoteElement'
import {TextElementView} from './TextElementView'
import {CONTENT_BLUR_RADIUS, useContentTreatment} from './useContentTreatment'

/** More than a tile has room for. The rest would only take time to lay out. */
const MAX_NOTE_LENGTH = 2_000

/** What a tile shows, by the element's kind. */
export function ElementContent({element}: {element: ElementTileItem}) {
  const {text} = element
  const domain = getLinkFallbackDomain(element)

  if (text && domain) return <LinkFallbackCard domain={domain} address={text.body} />
  if (text?.kind === 'note') {
    return <NoteElement markdown={text.body.slice(0, MAX_NOTE_LENGTH)} style={styles.note} />
  }
  if (text) return <TextElementView text={text} />
  if (!hasLinkFooter(element)) return <TilePicture element={element} />
  return (
    <LinkElement label={getLinkLabel(element)}>
      <TilePicture element={element} />
    </LinkElement>
  )
}

function TilePicture({element}: {element: ElementTileItem}) {
  const isCovered = useContentTreatment(element.id, element) !== 'Show'
  return (
    <AppImage
      source={gridThumbnailSource(element.image)}
      cacheKey={tileThumbCacheKey(element.id)}
      contentFit="cover"
      // Phones would otherwise decode it again whenever it scrolls back into view.
      cachePolicy="memory-disk"
      transition={0}
      // Tiles exist only near the window, where every picture is wanted.
      loading="eager"
      blurRadius={isCovered ? CONTENT_BLUR_RADIUS : 0}
      style={isCovered ? styles.blurredPicture : StyleSheet.absoluteFill}
    />
  )
}

const styles = StyleSheet.create({
  // Reaches beyond its frame, as a blurred picture pales towards its edges.
  blurredPicture: {position: 'absolute', inset: -1.5 * CONTENT_BLUR_RADIUS},
  // The tile has its own border, and gives a note all of its height.
  note: {maxHeight: '100%', borderWidth: 0},
})
