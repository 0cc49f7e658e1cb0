import {useTranslation} from 'react-i18next'
import type {StyleProp, ViewStyle} from 'react-native'
import {FullScreenEmptyState} from './FullScreenEmptyState'

type LoadErrorStateProps = {onRetry?: () => void; style?: StyleProp<ViewStyle>}

export function LoadErrorState({onRetry, style}: LoadErrorStateProps) {
  const {t} = useTranslation()

  return (
    <FullScreenEmptyState
      title={t('common.error')}
      description={t('errors.pleaseTryAgain')}
      buttonLabel={t('common.retry')}
      onPress={onRetry}
      style={style}
    />
  )
}
