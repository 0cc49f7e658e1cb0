import {useTranslation} from 'react-i18next'
import type {TextKey} from '@/i18n/texts'
import {FeedMessage} from '@/ui/feed'

export function EmptyResults({titleKey}: {titleKey: TextKey}) {
  const {t} = useTranslation()
  return <FeedMessage title={t(titleKey)} subtitle={t('explore.searchEmptyHint')} />
}
