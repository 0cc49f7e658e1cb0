import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {openAppSettings, openOutside} from '@/platform/outside/links'
import {openInAppBrowser} from '@/platform/outside/openInAppBrowser'
import {COMMUNITY_URL, HELP_CENTER_URL, INSTAGRAM_URL} from '@/platform/outside/webLinks'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {preferencesStore, useAppearance, useHapticsEnabled} from '@/platform/preferences'
import {useTheme} from '@/platform/theme'
import {appAlert} from '@/ui/feedback'
import {
  BellIcon,
  BlockedUserIcon,
  CameraRollIcon,
  ContactsIcon,
  ContactUsIcon,
  EyeOffIcon,
  FilterIcon,
  GearIcon,
  GlobalIcon,
  GroupIcon,
  InstagramIcon,
  VoiceIcon,
} from '@/ui/icons'
import {languageOf} from '../language/languages'
import {ChoiceSheet} from './ChoiceSheet'
import {SettingsGroup, SettingsRow} from './SettingsRow'
import {type SettingsPermissionStatus, useSettingsPermissions} from './useSettingsPermissions'

export function GeneralGroup() {
  const {t} = useTranslation()
  const icon = useIconLook()
  return (
    <SettingsGroup title={t('settings.general')}>
      <SettingsRow
        icon={<GearIcon {...icon} />}
        title={t('settings.accountDetails')}
        onPress={() => navigate(Routes.ACCOUNT_DETAILS)}
      />
      <SettingsRow
        icon={<EyeOffIcon {...icon} />}
        title={t('settings.contentFiltering')}
        onPress={() => navigate(Routes.CONTENT_FILTERING)}
      />
    </SettingsGroup>
  )
}

/** Only the phone's own settings can change them. */
export function PermissionsGroup() {
  const {t} = useTranslation()
  const icon = useIconLook()
  const permissions = useSettingsPermissions()

  const permission = (status: SettingsPermissionStatus | undefined) => ({
    status: status && t(`settings.${status}`),
    statusVariant: status === 'noAccess' ? ('alert' as const) : ('muted' as const),
    onPress: () => void openAppSettings().catch(() => {}),
  })
  return (
    <SettingsGroup title={t('settings.permissions')}>
      <SettingsRow
        icon={<CameraRollIcon {...icon} />}
        title={t('settings.cameraRoll')}
        {...permission(permissions?.cameraRoll)}
      />
      <SettingsRow
        icon={<ContactsIcon {...icon} />}
        title={t('settings.contacts')}
        {...permission(permissions?.contacts)}
      />
      <SettingsRow
        icon={<BellIcon {...icon} />}
        title={t('settings.pushNotifications')}
        {...permission(permissions?.push)}
      />
    </SettingsGroup>
  )
}

export function OtherGroup() {
  const {t, i18n} = useTranslation()
  const icon = useIconLook()
  const appearance = useAppearance()
  const haptics = useHapticsEnabled() ? 'on' : 'off'
  const [openSheet, setOpenSheet] = useState<'appearance' | 'haptics' | null>(null)
  const closeSheet = () => setOpenSheet(null)

  function openPage(url: string) {
    openOutside(url).catch(() => appAlert(t('errors.error'), t('errors.unableToOpenLink')))
  }
  const openHelp = () => void openInAppBrowser(HELP_CENTER_URL)

  return (
    <>
      <SettingsGroup title={t('settings.other')}>
        <SettingsRow
          icon={<FilterIcon {...icon} />}
          title={t('settings.appearance')}
          status={t(`settings.${appearance}`)}
          onPress={() => setOpenSheet('appearance')}
        />
        <SettingsRow
          icon={<GlobalIcon {...icon} />}
          title={t('settings.language')}
          status={languageOf(i18n.language).native}
          onPress={() => navigate(Routes.LANGUAGE)}
        />
        <SettingsRow
          icon={<VoiceIcon {...icon} />}
          title={t('settings.haptics')}
          status={t(`settings.${haptics}`)}
          onPress={() => setOpenSheet('haptics')}
        />
        <SettingsRow
          icon={<BlockedUserIcon {...icon} />}
          title={t('settings.blockedAccounts')}
          onPress={() => navigate(Routes.BLOCKED_ACCOUNTS)}
        />
        <SettingsRow
          icon={<InstagramIcon {...icon} />}
          title={t('settings.followTavik')}
          onPress={() => openPage(INSTAGRAM_URL)}
        />
        <SettingsRow
          icon={<ContactUsIcon {...icon} />}
          title={t('settings.getSupport')}
          onPress={openHelp}
        />
        <SettingsRow
          icon={<GroupIcon {...icon} />}
          title={t('settings.joinCommunity')}
          onPress={() => openPage(COMMUNITY_URL)}
        />
        <SettingsRow
          icon={<ContactUsIcon {...icon} />}
          title={t('settings.contactUs')}
          onPress={openHelp}
        />
      </SettingsGroup>
      <ChoiceSheet
        visible={openSheet === 'appearance'}
        title={t('settings.appearance')}
        options={[
          {value: 'system', label: t('settings.system')},
          {value: 'light', label: t('settings.light')},
          {value: 'dark', label: t('settings.dark')},
        ]}
        value={appearance}
        onSelect={chosen => {
          preferencesStore.set({appearance: chosen})
          closeSheet()
        }}
        onClose={closeSheet}
      />
      <ChoiceSheet
        visible={openSheet === 'haptics'}
        title={t('settings.haptics')}
        options={[
          {value: 'on', label: t('settings.on')},
          {value: 'off', label: t('settings.off')},
        ]}
        value={haptics}
        onSelect={chosen => {
          preferencesStore.set({hapticsEnabled: chosen === 'on'})
          closeSheet()
        }}
        onClose={closeSheet}
      />
    </>
  )
}

function useIconLook() {
  return {size: 24, color: useTheme().colors.primary}
}
