import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {createStyles} from '@/platform/theme'
import {ClusterSuggestedElementsEmptyState} from './ClusterSuggestedElementsEmptyState'
import {useSuggestedElements} from './useSuggestedElements'

export function EmptyCluster({cluster: {id, name, canEdit}}: {cluster: ClusterDetailsInfo}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const suggested = useSuggestedElements(canEdit ? name : '')

  if (suggested.isLoading || suggested.suggestions.length > 0) {
    return (
      <ClusterSuggestedElementsEmptyState
        {...suggested}
        onPress={() =>
          navigate(Routes.SELECT_CLUSTER_ELEMENTS, {
            clusterId: id,
            searchTerm: name,
            completionLabel: 'done',
          })
        }
      />
    )
  }
  return (
    <View style={styles.place}>
      <Text style={styles.title}>{t('cluster.noElementsYet')}</Text>
      <Text style={styles.hint}>{t('cluster.noElementsYetHint')}</Text>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  place: {alignItems: 'center', gap: spacing.xxs, padding: spacing.xxxl},
  title: {...typography.largePlus, textAlign: 'center', color: colors.primary},
  hint: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
