import {useTranslation} from 'react-i18next'
import {FeedMessage} from '@/ui/feed'

export function EmptyResults({titleKey}: {titleKey: string}) {
  const {t} = useTranslation()
  return <FeedMessage topInset={0} title={t(titleKey)} subtitle={t('explore.searchEmptyHint')} />
}
