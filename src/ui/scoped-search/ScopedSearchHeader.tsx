import {useTranslation} from 'react-i18next'
import type {ImageSource} from '@/data/repositories/records/images'
import {BackButton} from '@/ui/chrome'
import {ScopedSearchField} from './ScopedSearchField'
import {SearchBarCancelSlot} from './SearchBarCancelSlot'
import {SearchHeaderFrame} from './SearchHeaderFrame'

type ScopedSearchHeaderProps = {
  name: string
  badgeImage: ImageSource | null
  text: string
  onChangeText: (text: string) => void
  onSubmit: () => void
  onBack: () => void
  onCancel: () => void
}

export function ScopedSearchHeader({
  name,
  badgeImage,
  text,
  onChangeText,
  onSubmit,
  onBack,
  onCancel,
}: ScopedSearchHeaderProps) {
  const {t} = useTranslation()

  return (
    <SearchHeaderFrame>
      <BackButton variant="transparent" onPress={onBack} />
      <ScopedSearchField
        avatar={badgeImage}
        name={name}
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
      />
      <SearchBarCancelSlot active label={t('common.cancel')} onPress={onCancel} />
    </SearchHeaderFrame>
  )
}
