import {useNavigation} from '@react-navigation/native'
import {useTranslation} from 'react-i18next'
import {LoadErrorState, SafeAreaView, ScreenHeader} from '@/ui/chrome'

/** In place of an element that could not be read. */
export function ViewerFailure({onRetry}: {onRetry: () => void}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  return (
    <SafeAreaView edges={['bottom']}>
      <ScreenHeader backLabel={t('common.back')} onBack={() => navigation.goBack()} />
      <LoadErrorState onRetry={onRetry} />
    </SafeAreaView>
  )
}
