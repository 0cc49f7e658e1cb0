import {SafeAreaProvider} from 'react-native-safe-area-context'
import {OurGrid} from './OurGrid'
import {PlainGrid} from './PlainGrid'

/** `?bench=plain` shows the list library's own example, any other address our grid. */
export function BenchPage() {
  const isPlain = new URLSearchParams(window.location.search).get('bench') === 'plain'
  return <SafeAreaProvider>{isPlain ? <PlainGrid /> : <OurGrid />}</SafeAreaProvider>
}
