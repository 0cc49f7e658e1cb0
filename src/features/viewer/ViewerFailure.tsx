import {useNavigation} from '@react-navigation/native'
import {LoadErrorState, SafeAreaView, ScreenHeader} from '@/ui/chrome'

/** In place of an element that could not be read. */
export function ViewerFailure({onRetry}: {onRetry: () => void}) {
  const navigation = useNavigation()
  return (
    <SafeAreaView edges={['bottom']}>
      <ScreenHeader onBack={() => navigation.goBack()} />
      <LoadErrorState onRetry={onRetry} />
    </SafeAreaView>
  )
}
