import {StyleSheet} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {AppImage, gridThumbnailSource, tileThumbCacheKey} from '@/ui/images'
import {LinkElement} from './LinkElement'
import {LinkFallbackCard} from './LinkFallbackCard'
import {getLinkFallbackDomain, getLinkLabel, hasLinkFooter} from './links'
import {NoteElement} from './NoteElement'
import {TextElementView} from './TextElementView'
import {CONTENT_BLUR_RADIUS, useContentTreatment} from './useContentTreatment'

/** What a tile shows, by the element's kind. */
export function ElementContent({element}: {element: ElementTileItem}) {
  const {text} = element
  const domain = getLinkFallbackDomain(element)

  if (text && domain) return <LinkFallbackCard domain={domain} address={text.body} />
  if (text?.kind === 'note') return <NoteElement markdown={text.body} />
  if (text) return <TextElementView text={text} />
  if (!hasLinkFooter(element)) return <TilePicture element={element} />
  return (
    <LinkElement label={getLinkLabel(element)}>
      <TilePicture element={element} />
    </LinkElement>
  )
}

function TilePicture({element}: {element: ElementTileItem}) {
  const treatment = useContentTreatment(element.id, element)
  return (
    <AppImage
      source={gridThumbnailSource(element.image)}
      cacheKey={tileThumbCacheKey(element.id)}
      contentFit="cover"
      transition={0}
      blurRadius={treatment === 'Show' ? 0 : CONTENT_BLUR_RADIUS}
      style={styles.picture}
    />
  )
}

const styles = StyleSheet.create({picture: {width: '100%', height: '100%'}})
