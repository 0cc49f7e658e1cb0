import {SafeAreaProvider} from 'react-native-safe-area-context'
import {toElement} from '@/data/mock/elements'
import {forYouPage} from '@/data/mock/feedPages'
import {OurGrid} from '../page-bench/feed/OurGrid'

// As the feed has them after 125 pages.
const elements = Array.from({length: 125}, (_, page) => forYouPage(page, 40).tiles)
  .flat()
  .map(({id, seed}, index) => toElement(seed, `${id}-${index}`))

export function BareGrid() {
  return (
    <SafeAreaProvider>
      <OurGrid elements={elements} />
    </SafeAreaProvider>
  )
}
