import {useTranslation} from 'react-i18next'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useContentFilterStore} from '@/data/repositories/contentFiltering'
import {isAdult} from '@/data/repositories/isAdult'
import {changeContentFilter, loadContentFilter} from '@/data/repositories/ownContentFilter'
import type {ContentFilterLevel, ContentFilterSettings} from '@/data/repositories/records/account'
import {repositories} from '@/data/repositories/repositories'
import {useAnswer} from '@/platform/connection/useAnswer'
import type {ScreenProps} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {ArrivingView, ScreenHeader} from '@/ui/chrome'
import {useToastStore} from '@/ui/feedback'
import {FilterCard} from './FilterCard'

/** How much of each kind of sensitive content the user wants to see, everywhere in the app. */
export function ContentFilteringScreen({navigation}: ScreenProps<'ContentFiltering'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const settings = useContentFilterStore(filter => filter.settings)
  const isMinor = useIsMinor()
  useHideDynamicBar()

  async function change(category: keyof ContentFilterSettings, level: ContentFilterLevel) {
    if (settings[category] === level) return
    const {showSuccess, showError} = useToastStore.getState()
    const outcome = await changeContentFilter(category, level)
    if (outcome === 'saved') showSuccess({text: t('toast.contentFilteringUpdated')})
    if (outcome === 'refused') showError({text: t('toast.updateContentFilteringFailed')})
  }

  return (
    // A second tap on "Content filtering" would change a level.
    <ArrivingView style={styles.screen}>
      <ScreenHeader title={t('settings.contentFiltering')} onBack={() => navigation.goBack()} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.cards, {paddingBottom: bottom + spacing.md}]}
      >
        <FilterCard
          title={t('settings.aiContent')}
          description={t('settings.aiContentDescription')}
          level={settings.aiGenerated}
          onChange={level => void change('aiGenerated', level)}
        />
        <FilterCard
          title={t('settings.suggestiveContent')}
          description={t('settings.suggestiveContentDescription')}
          level={settings.suggestive}
          onChange={level => void change('suggestive', level)}
        />
        <FilterCard
          title={t('settings.explicitContent')}
          description={t(
            isMinor
              ? 'settings.explicitContentDescriptionMinor'
              : 'settings.explicitContentDescriptionAdult',
          )}
          level={settings.explicit}
          onChange={level => void change('explicit', level)}
          onConfirmAge={
            isMinor
              ? () => navigation.navigate(Routes.ACCOUNT_DETAILS, {openDobPicker: true})
              : undefined
          }
        />
      </ScrollView>
    </ArrivingView>
  )
}

/** Read again on each return, as from telling one's birthday; who told none counts as a minor. */
function useIsMinor(): boolean {
  const {latest, hasFailed, renew} = useAnswer(readAccount)
  useRunOnReturn(renew)
  return hasFailed || (latest !== null && !isAdult(latest.birthday))
}

function readAccount() {
  void loadContentFilter()
  return repositories.account.getAccountDetails()
}

const useStyles = createStyles(({colors, spacing}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  cards: {gap: spacing.md, padding: spacing.md},
}))
