import {useTranslation} from 'react-i18next'
import {Button} from '@/ui/buttons'
import {readElementDetails, useAreDetailsMissing} from './elementDetails'

/** Below a picture that is all there is of an element, as its details could not be read. */
export function DetailsRetry({elementId}: {elementId: string}) {
  const {t} = useTranslation()
  if (!useAreDetailsMissing(elementId)) return null
  return (
    <Button
      size="small"
      variant="secondary"
      fitContent
      text={t('common.retry')}
      onPress={() => void readElementDetails(elementId)}
    />
  )
}
