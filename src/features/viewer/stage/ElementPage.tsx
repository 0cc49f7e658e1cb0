import {StyleSheet, View} from 'react-native'
import type {ElementDetails} from '@/data/repositories/records/elements'
import {useContentTreatment} from '@/ui/elements'
import {MediaPage, type PagePresses} from './MediaPage'
import {RevealButton} from './RevealButton'
import {TextPage} from './TextPage'

type ElementPageProps = PagePresses & {element: ElementDetails; isActive: boolean}

/** One page of the viewer. */
export function ElementPage({element, ...page}: ElementPageProps) {
  const treatment = useContentTreatment(element.id, element)
  const isCovered = treatment !== 'Show'

  return (
    <View style={styles.page}>
      {element.text ? (
        !isCovered && <TextPage element={element} text={element.text} isActive={page.isActive} />
      ) : (
        <MediaPage {...page} element={element} isCovered={isCovered} />
      )}
      {treatment === 'Blur' && <RevealButton element={element} />}
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
