import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import type {ScreenProps} from '@/platform/navigation'
import {createStyles} from '@/platform/theme'
import {FullScreenEmptyState, LoadErrorState, ScreenHeader} from '@/ui/chrome'
import {ClusterPage} from './ClusterPage'
import {useCluster} from './useCluster'

/** One collection: what it is, and all that it holds. */
export function UserClusterScreen({route: {params}, navigation}: ScreenProps<'UserClusterRoot'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const content = useCluster(params.clusterId)
  const {cluster, notFound, error, refresh} = content
  const isFailed = !cluster && error

  if (notFound || isFailed) {
    return (
      <View style={styles.screen}>
        <ScreenHeader backLabel={t('common.back')} onBack={() => navigation.goBack()} />
        {notFound ? (
          <FullScreenEmptyState title={t('cluster.notFound')} />
        ) : (
          <LoadErrorState onRetry={refresh} />
        )}
      </View>
    )
  }
  return <ClusterPage {...params} {...content} />
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
}))
