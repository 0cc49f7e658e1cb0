import type {ComponentType} from 'react'
import {i18n} from '@/platform/localisation'
import {navigate} from '@/platform/navigation'
import {openInAppBrowser} from '@/platform/openInAppBrowser'
import {Routes} from '@/platform/routes'
import {shareText} from '@/platform/sharing'
import {HELP_CENTER_URL, DOWNLOAD_URL} from '@/platform/webLinks'
import {
  AddUserIcon,
  BellIcon,
  ChartIcon,
  ContactUsIcon,
  DownloadIcon,
  FilterIcon,
  GearIcon,
  GridIcon,
  HistoryIcon,
  type IconProps,
  PencilIcon,
  PlusIcon,
  UserIcon,
} from '@/ui/icons'

export type MenuEntry = {
  labelKey: string
  Icon: ComponentType<IconProps>
  open: (userId: string) => void
}

export const MENU_GROUPS: readonly (readonly MenuEntry[])[] = [
  [
    {labelKey: 'drawer.upload', Icon: PlusIcon, open: () => navigate('PublishAlbum')},
    {
      labelKey: 'publish.drafts.title',
      Icon: PencilIcon,
      open: () => navigate('PublishDrafts'),
    },
    {labelKey: 'drawer.creatorStats', Icon: ChartIcon, open: () => navigate('CreatorStats')},
  ],
  [
    {
      labelKey: 'drawer.activity',
      Icon: BellIcon,
      open: () => openInTab(Routes.HOME, Routes.ACTIVITY),
    },
    {
      labelKey: 'settings.allElements',
      Icon: GridIcon,
      open: () => navigate(Routes.ALL_ELEMENTS),
    },
    {
      labelKey: 'drawer.following',
      Icon: UserIcon,
      open: userId => openInTab(Routes.PROFILE, Routes.PROFILE_CONNECTIONS, {userId}),
    },
    {
      labelKey: 'drawer.viewHistory',
      Icon: HistoryIcon,
      open: () => navigate('ElementHistory', {kind: 'views'}),
    },
    {
      labelKey: 'drawer.downloadHistory',
      Icon: DownloadIcon,
      open: () => navigate('ElementHistory', {kind: 'downloads'}),
    },
  ],
  [
    {
      labelKey: 'settings.contentFiltering',
      Icon: FilterIcon,
      open: () => navigate(Routes.CONTENT_FILTERING),
    },
    {labelKey: 'drawer.invite', Icon: AddUserIcon, open: invite},
    {
      labelKey: 'drawer.help',
      Icon: ContactUsIcon,
      open: () => openInAppBrowser(HELP_CENTER_URL),
    },
    {labelKey: 'settings.title', Icon: GearIcon, open: () => navigate(Routes.SETTINGS)},
  ],
]

export function openOwnProfile() {
  navigate(Routes.MAIN_TABS, {screen: Routes.PROFILE})
}

function openInTab(tab: string, screen: string, params?: object) {
  navigate(Routes.MAIN_TABS, {screen: tab, params: {screen, params, initial: false}})
}

function invite() {
  shareText(i18n.t('drawer.inviteMessage', {url: DOWNLOAD_URL})).catch(() => {})
}
