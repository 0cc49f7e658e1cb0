import {useTranslation} from 'react-i18next'
import type {ImageSource} from '@/data/repositories/records/images'
import {useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {ChevronLeftIcon} from '@/ui/icons'
import {SEARCH_BAR_HEIGHT} from '@/ui/inputs'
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
  const {colors} = useTheme()

  return (
    <SearchHeaderFrame>
      <IconButton
        accessibilityLabel={t('common.back')}
        Icon={<ChevronLeftIcon size={24} color={colors.primary} />}
        onPress={onBack}
      />
      <ScopedSearchField
        avatar={badgeImage}
        name={name}
        height={SEARCH_BAR_HEIGHT}
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
      />
      <SearchBarCancelSlot active label={t('common.cancel')} onPress={onCancel} />
    </SearchHeaderFrame>
  )
}
