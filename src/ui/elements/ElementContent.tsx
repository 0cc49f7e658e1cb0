import {StyleSheet} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {ElementPicture} from './ElementPicture'
import {LinkElement} from './LinkElement'
import {LinkFallbackCard} from './LinkFallbackCard'
import {getLinkFallbackDomain, getLinkLabel, hasLinkFooter} from './links'
import {NoteElement} from './NoteElement'
import {TextElementView} from './TextElementView'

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
  if (!hasLinkFooter(element)) return <ElementPicture element={element} />
  return (
    <LinkElement label={getLinkLabel(element)}>
      <ElementPicture element={element} />
    </LinkElement>
  )
}

const styles = StyleSheet.create({
  // The tile has its own border, and gives a note all of its height.
  note: {maxHeight: '100%', borderWidth: 0},
})
