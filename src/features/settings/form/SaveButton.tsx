import {useTranslation} from 'react-i18next'
import {Button} from '@/ui/buttons'

type SaveButtonProps = {
  size?: 'regular' | 'large'
  disabled: boolean
  saving: boolean
  onPress: () => void
}

/** In the header of a form that has something to save. */
export function SaveButton({size = 'regular', disabled, saving, onPress}: SaveButtonProps) {
  const {t} = useTranslation()
  return (
    <Button
      text={t('common.save')}
      variant="sheetFilled"
      size={size}
      fitContent
      disabled={disabled}
      loading={saving}
      onPress={onPress}
    />
  )
}
