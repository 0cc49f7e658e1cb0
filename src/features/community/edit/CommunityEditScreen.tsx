import {useEffect, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {Community} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {outOfReach} from '@/platform/accessibility'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {Button} from '@/ui/buttons'
import {ScreenHeader} from '@/ui/chrome'
import {useFinish, useLoaded} from '@/ui/forms'
import {CommunityField} from './CommunityField'
import {canSave, LIMITS, toFields, toForm} from './communityForm'
import {CoverField} from './CoverField'
import {useSaveCommunity} from './useSaveCommunity'

/** Founds a community, or changes one of the user's own. */
export function CommunityEditScreen({navigation, route}: ScreenProps<'CommunityEdit'>) {
  useHideDynamicBar()
  const communityId = route.params?.communityId
  if (communityId) return <EditPage communityId={communityId} navigation={navigation} />
  return <CommunityForm community={null} navigation={navigation} />
}

type Navigation = ScreenProps<'CommunityEdit'>['navigation']

function EditPage({communityId, navigation}: {communityId: string; navigation: Navigation}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {value: community, state} = useLoaded(async () => {
    const found = await repositories.communities.getCommunity(communityId)
    if (!found) throw new Error('There is no such community')
    return found
  })

  if (community) return <CommunityForm community={community} navigation={navigation} />
  return (
    <View style={styles.page}>
      <ScreenHeader title={t('community.edit.editTitle')} onBack={navigation.goBack} />
      {state}
    </View>
  )
}

type CommunityFormProps = {
  /** Null for one that is being founded. */
  community: Community | null
  navigation: Navigation
}

function CommunityForm({community, navigation}: CommunityFormProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const [form, setForm] = useState(() => ({...toForm(community), newCover: null as string | null}))
  const {isBusy: saving, run: save} = useOneAtATime()
  const finish = useFinish(form, () => leavePage(navigation))
  const {errorCode, saveCommunity} = useSaveCommunity(community, navigation, () => finish(form))
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null)

  // The reason stands at the end of a form that is longer than the window.
  useEffect(() => {
    if (errorCode) scrollView.current?.scrollToEnd({animated: true})
  }, [errorCode])

  return (
    <View style={styles.page}>
      <ScreenHeader
        title={t(community ? 'community.edit.editTitle' : 'community.edit.createTitle')}
        onBack={navigation.goBack}
        actions={
          <Button
            size="small"
            text={t(community ? 'common.save' : 'community.edit.create')}
            loading={saving}
            disabled={!canSave(form)}
            onPress={() => save(() => saveCommunity(toFields(form), form.newCover))}
          />
        }
      />
      <KeyboardAwareScrollView
        // The page of a new community takes the place of its form, with all that is typed meanwhile.
        {...outOfReach(saving && !community)}
        ref={scrollView}
        bottomOffset={48}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.form, {paddingBottom: bottom + 32}]}
      >
        <CoverField
          url={form.newCover ?? community?.coverUrl ?? null}
          onPick={newCover => setForm(latest => ({...latest, newCover}))}
        />
        <CommunityField
          label={t('community.edit.name')}
          placeholder={t('community.edit.namePlaceholder')}
          max={LIMITS.name}
          value={form.name}
          onChange={name => setForm({...form, name})}
        />
        <CommunityField
          label={t('community.edit.description')}
          placeholder={t('community.edit.descriptionPlaceholder')}
          max={LIMITS.description}
          lines="few"
          value={form.description}
          onChange={description => setForm({...form, description})}
        />
        <CommunityField
          label={t('community.edit.rules')}
          placeholder={t('community.edit.rulesPlaceholder')}
          max={LIMITS.rules}
          lines="many"
          value={form.rules}
          onChange={rules => setForm({...form, rules})}
        />
        {errorCode ? (
          <Text role="alert" accessibilityLiveRegion="polite" style={styles.error}>
            {t(`community.edit.errors.${errorCode}`)}
          </Text>
        ) : null}
        {community ? null : <Text style={styles.note}>{t('community.edit.createNote')}</Text>}
      </KeyboardAwareScrollView>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  page: {flex: 1, backgroundColor: colors.background},
  form: {gap: spacing.xl, padding: spacing.md},
  error: {...typography.regular, textAlign: 'center', color: colors.alert},
  note: {...typography.caption, textAlign: 'center', color: colors.tertiary},
}))
