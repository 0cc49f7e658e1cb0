import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {OurCanvas} from './OurCanvas'
import {PlainCanvas} from './PlainCanvas'

export function Bench({shown}: {shown: string | null}) {
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={{flex: 1}}>
        {shown === 'plain' ? <PlainCanvas /> : <OurCanvas />}
      </GestureHandlerRootView>
    </SafeAreaProvider>
  )
}
