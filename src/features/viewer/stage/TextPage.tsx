import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ElementDetails, ElementText} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'
import {getLinkFallbackDomain, LinkFallbackCard, NoteElement, TextElementView} from '@/ui/elements'
import {getBarReservedSpace} from '@/ui/layout'
import {META_ROW_SPACE} from './mediaLayout'
import {ReadElement} from './ReadElement'
import {useMediaSize} from './useMediaSize'

type TextPageProps = {element: ElementDetails; text: ElementText; isActive: boolean}

/** A note, which may be longer than the page, or a link without a picture. */
export function TextPage({element, text, isActive}: TextPageProps) {
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const size = useMediaSize(element)
  const domain = getLinkFallbackDomain(element)

  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, {paddingBottom: getBarReservedSpace(bottom)}]}
    >
      <ReadElement isActive={isActive} style={styles.element}>
        {domain ? (
          <View style={[styles.card, size]}>
            <LinkFallbackCard domain={domain} address={text.body} showsSourceButton />
          </View>
        ) : text.kind === 'note' ? (
          <NoteElement isOnDetailsView markdown={text.body} />
        ) : (
          <TextElementView large text={text} />
        )}
      </ReadElement>
    </ScrollView>
  )
}

const useStyles = createStyles(({borderRadius}) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: META_ROW_SPACE,
  },
  element: {alignSelf: 'stretch', alignItems: 'center'},
  card: {borderRadius: borderRadius.lg, overflow: 'hidden'},
}))
