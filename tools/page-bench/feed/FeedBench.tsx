import {SafeAreaProvider} from 'react-native-safe-area-context'
import {OurGrid} from './OurGrid'
import {PlainGrid} from './PlainGrid'

/** `plain` is the list library's own example. */
export function Bench({shown}: {shown: string | null}) {
  return <SafeAreaProvider>{shown === 'plain' ? <PlainGrid /> : <OurGrid />}</SafeAreaProvider>
}
