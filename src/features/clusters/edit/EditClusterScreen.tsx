import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {EditClusterForm} from './EditClusterForm'
import {EditHeader} from './EditHeader'
import {useClusterOnFocus} from './useClusterOnFocus'

export function EditClusterScreen({route: {params}, navigation}: ScreenProps<'EditCluster'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const cluster = useClusterOnFocus(params.clusterId)
  useHideDynamicBar()

  if (!cluster) {
    return (
      <View style={[styles.screen, styles.middle]}>
        <LogoSpinner size={40} />
      </View>
    )
  }
  return (
    <View style={styles.screen}>
      <EditHeader
        title={t('cluster.editCollection')}
        left={{label: t('common.cancel'), onPress: () => navigation.goBack()}}
      />
      <EditClusterForm cluster={cluster} onSaved={() => leavePage(navigation)} />
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  middle: {alignItems: 'center', justifyContent: 'center'},
}))
