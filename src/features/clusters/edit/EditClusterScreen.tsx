import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {ArrivingView, LoadErrorState} from '@/ui/chrome'
import {useClusterDetails} from '../cluster/useClusterDetails'
import {EditClusterForm} from './EditClusterForm'
import {EditHeader} from './EditHeader'

export function EditClusterScreen({route: {params}, navigation}: ScreenProps<'EditCluster'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {cluster, isMissing, error, askAgain} = useClusterDetails(params.clusterId)
  useHideDynamicBar()

  function showBody() {
    if (cluster) return <EditClusterForm cluster={cluster} onSaved={() => leavePage(navigation)} />
    if (error || isMissing) return <LoadErrorState onRetry={askAgain} />
    return (
      <View style={styles.middle}>
        <LogoSpinner size={40} />
      </View>
    )
  }
  return (
    <View style={styles.screen}>
      {/* The way back from "Change cover" stood there, and leaving forgets what was typed. */}
      <ArrivingView>
        <EditHeader
          title={t('cluster.editCollection')}
          left={{label: t('common.cancel'), onPress: () => navigation.goBack()}}
        />
      </ArrivingView>
      {showBody()}
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
}))
