import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import type {ScreenProps} from '@/platform/pages/navigation'
import {createStyles} from '@/platform/theme'
import {SafeAreaView, ScreenHeader} from '@/ui/chrome'
import {useElementHistory} from '../lists/useElementHistory'
import {OwnElementGrid} from './OwnElementGrid'

const TEXTS = {
  views: {title: 'drawer.viewHistory', empty: 'history.viewEmpty'},
  downloads: {title: 'drawer.downloadHistory', empty: 'history.downloadEmpty'},
} as const

/** What the signed-in user has looked at, or downloaded. */
export function ElementHistoryScreen({route, navigation}: ScreenProps<'ElementHistory'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {kind} = route.params
  const list = useElementHistory(kind)
  const count = list.totalCount ?? list.elements.length

  return (
    <SafeAreaView edges={['left', 'right']}>
      <ScreenHeader onBack={() => navigation.goBack()} />
      <OwnElementGrid
        list={list}
        title={t(TEXTS[kind].title)}
        count={list.hasResolvedFirstPage ? t('history.count', {count}) : null}
        emptyView={<Text style={styles.empty}>{t(TEXTS[kind].empty)}</Text>}
      />
    </SafeAreaView>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  empty: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
