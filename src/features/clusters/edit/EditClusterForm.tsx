import {type ReactNode, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {KeyboardAwareScrollView} from 'react-native-keyboard-controller'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ClusterChanges, ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {createStyles} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {Button} from '@/ui/buttons'
import {useToastStore} from '@/ui/feedback'
import {useFinish} from '@/ui/forms'
import {FittingInput, MultilineInput} from '@/ui/inputs'
import {CLUSTER_NAME_MAX} from '../create/CreateClusterSheet'
import {PrivacyRow} from '../create/PrivacyRow'
import {CoverField} from './CoverField'

type EditClusterFormProps = {
  /** Newer ones take their place in all that the user has not touched. */
  cluster: ClusterDetailsInfo
  onSaved: () => void
}

export function EditClusterForm({cluster, onSaved}: EditClusterFormProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const [changes, setChanges] = useState<ClusterChanges>({})
  const {name, description, isPrivate} = {...cluster, ...changes}
  const change = (news: ClusterChanges) => setChanges(before => ({...before, ...news}))
  const {isBusy: isSaving, run} = useOneAtATime()
  const finish = useFinish(changes, onSaved)

  async function save() {
    const {showSuccess, showError} = useToastStore.getState()
    try {
      // The service may know newer ones of those that the user has not touched.
      const texts = {name: changes.name?.trim(), description: changes.description?.trim()}
      await repositories.cluster.updateCluster(cluster.id, {...changes, ...texts})
      showSuccess({text: t('toast.clusterUpdated')})
      finish(changes)
    } catch {
      showError({text: t('toast.updateClusterFailed')})
    }
  }

  return (
    <KeyboardAwareScrollView
      bottomOffset={24}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={[styles.form, {paddingBottom: bottom + styles.form.padding}]}
    >
      <CoverField
        cover={cluster.cover}
        onPress={() => navigate(Routes.CHANGE_COVER, {clusterId: cluster.id})}
      />
      <Section label={t('cluster.clusterName')}>
        <FittingInput
          value={name}
          onChangeText={text => change({name: text})}
          // Made from a search, it may be longer, and the phone would cut it unasked.
          maxLength={Math.max(CLUSTER_NAME_MAX, cluster.name.length)}
          placeholder={t('cluster.enterClusterName')}
          accessibilityLabel={t('cluster.clusterName')}
          style={styles.input}
        />
      </Section>
      <Section label={t('cluster.description')}>
        <MultilineInput
          value={description}
          onChangeText={text => change({description: text})}
          placeholder={t('cluster.enterDescription')}
          accessibilityLabel={t('cluster.description')}
          style={[styles.input, styles.description]}
        />
      </Section>
      <PrivacyRow
        isPrivate={isPrivate}
        isParentPrivate={cluster.isPrivacyLocked}
        onChange={isOn => change({isPrivate: isOn})}
      />
      <Button
        fullWidth
        text={t('common.done')}
        disabled={!name.trim()}
        loading={isSaving}
        onPress={() => run(save)}
      />
    </KeyboardAwareScrollView>
  )
}

function Section({label, children}: {label: string; children: ReactNode}) {
  const styles = useStyles()
  return (
    <View style={styles.section}>
      <Text style={styles.label}>{label}</Text>
      {children}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  form: {gap: spacing.xl, padding: spacing.md},
  section: {gap: spacing.xs},
  label: {...typography.regularPlus, color: colors.primary},
  input: {
    ...typography.large,
    minHeight: 52,
    padding: spacing.md,
    borderRadius: borderRadius.md,
    color: colors.primary,
    backgroundColor: colors.elevated,
  },
  description: {minHeight: 112, textAlignVertical: 'top'},
}))
