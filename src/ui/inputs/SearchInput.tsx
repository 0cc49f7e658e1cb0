import {useTranslation} from 'react-i18next'
import {SEARCH_INPUT_HEIGHT, SearchField, type SearchFieldProps} from './SearchField'

type SearchInputProps = Pick<
  SearchFieldProps,
  'value' | 'onChangeText' | 'placeholder' | 'onFocus' | 'inputRef' | 'style'
>

export function SearchInput({placeholder, ...fieldProps}: SearchInputProps) {
  const {t} = useTranslation()
  const hint = placeholder ?? t('common.search')

  return (
    <SearchField
      {...fieldProps}
      height={SEARCH_INPUT_HEIGHT}
      placeholder={hint}
      accessibilityLabel={hint}
    />
  )
}
