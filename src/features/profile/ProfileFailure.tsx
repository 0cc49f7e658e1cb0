import {useTranslation} from 'react-i18next'
import {FullScreenEmptyState, LoadErrorState, SafeAreaView, ScreenHeader} from '@/ui/chrome'

type ProfileFailureProps = {
  /** Nobody is called so, or no longer. */
  notFound: boolean
  onRetry: () => void
  /** Left out where the page is the first of its stack. */
  onBackPress?: () => void
}

/** In place of a profile that there isn't, or that failed to load. */
export function ProfileFailure({notFound, onRetry, onBackPress}: ProfileFailureProps) {
  const {t} = useTranslation()
  return (
    <SafeAreaView edges={['left', 'right']}>
      {onBackPress ? <ScreenHeader onBack={onBackPress} /> : null}
      {notFound ? (
        <FullScreenEmptyState title={t('profile.notFound')} />
      ) : (
        <LoadErrorState onRetry={onRetry} />
      )}
    </SafeAreaView>
  )
}
