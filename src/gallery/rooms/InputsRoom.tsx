import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {SearchInput, SearchInputBar} from '@/ui/inputs'

export function InputsRoom() {
  const {t} = useTranslation()
  const [text, setText] = useState('')

  return (
    <>
      <SearchInput value={text} onChangeText={setText} />
      <SearchInputBar value={text} onChangeText={setText} placeholder={t('common.search')} />
      <SearchInputBar value="ceramics" editable={false} />
    </>
  )
}
