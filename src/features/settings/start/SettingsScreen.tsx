import {useTranslation} from 'react-i18next'
import {ScrollView, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useRefreshSessionUserOnFocus} from '@/features/profile'
import {APP_BUILD_NUMBER, APP_VERSION} from '@/platform/appVersion'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {Logo} from '@/ui/buttons'
import {SafeAreaView} from '@/ui/chrome'
import {appAlert} from '@/ui/feedback'
import {SignOutIcon} from '@/ui/icons'
import {SettingsHeader} from '../form/SettingsHeader'
import {GeneralGroup, OtherGroup, PermissionsGroup} from './groups'
import {SettingsCards} from './SettingsCards'
import {SettingsGroup, SettingsRow} from './SettingsRow'
import {signOut} from './signOut'

export function SettingsScreen({navigation}: ScreenProps<'Settings'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const {isBusy: isLeaving, run: leave} = useOneAtATime()
  useHideDynamicBar()
  useRefreshSessionUserOnFocus()

  function confirmSignOut() {
    appAlert(t('settings.signOutConfirmTitle'), t('settings.signOutConfirmMessage'), [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t('settings.signOut'), style: 'destructive', onPress: () => leave(signOut)},
    ])
  }

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <SettingsHeader title={t('settings.title')} onBackPress={() => navigation.goBack()} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, {paddingBottom: bottom + spacing.md}]}
      >
        <SettingsCards />
        <GeneralGroup />
        <PermissionsGroup />
        <OtherGroup />
        <SettingsGroup>
          <SettingsRow
            icon={<SignOutIcon size={24} color={colors.primary} />}
            title={t('settings.signOut')}
            busy={isLeaving}
            onPress={confirmSignOut}
          />
        </SettingsGroup>
        <View style={styles.footer}>
          <Logo width={32} height={32} color={colors.primary} />
          <Text style={styles.version}>{t('settings.version', {version: APP_VERSION})}</Text>
          <Text style={styles.version}>
            {t('settings.buildNumber', {buildNumber: APP_BUILD_NUMBER})}
          </Text>
        </View>
      </ScrollView>
    </SafeAreaView>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  screen: {backgroundColor: colors.settingsViewBackground},
  content: {gap: spacing.lg, padding: spacing.md},
  footer: {alignItems: 'center', gap: spacing.xxs, paddingVertical: spacing.md},
  version: {...typography.caption, textAlign: 'center', color: colors.tertiary},
}))
