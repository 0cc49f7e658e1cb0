import {useTranslation} from 'react-i18next'
import {FullScreenEmptyState} from './FullScreenEmptyState'

type LoadErrorStateProps = {onRetry?: () => void}

export function LoadErrorState({onRetry}: LoadErrorStateProps) {
  const {t} = useTranslation()

  return (
    <FullScreenEmptyState
      title={t('common.error')}
      description={t('errors.pleaseTryAgain')}
      buttonLabel={t('common.retry')}
      onPress={onRetry}
    />
  )
}
