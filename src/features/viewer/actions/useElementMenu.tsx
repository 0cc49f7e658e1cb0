import {useTranslation} from 'react-i18next'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {ElementViewerSource} from '@/platform/routeParams'
import {useTheme} from '@/platform/theme'
import {EyeOffIcon, FlagIcon, LinkIcon, TrashIcon} from '@/ui/icons'
import {SHEET_MENU_ICON_SIZE, type SheetMenuItem} from '@/ui/sheets'

type ElementMenuOptions = {
  /** Left out for lists that the user cannot take it out of. */
  source: ElementViewerSource | undefined
  saved: boolean
  onCopy: () => void
  onDislike: () => void
  onRemove: () => void
  onReport: () => void
}

/** What the bars have no button for. */
export function useElementMenu({
  source,
  saved,
  onCopy,
  onDislike,
  onRemove,
  onReport,
}: ElementMenuOptions): SheetMenuItem[][] {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const isSignedIn = useCurrentUser() !== null
  const canRemove = source && saved && isSignedIn
  const usual = {size: SHEET_MENU_ICON_SIZE, color: colors.primary}
  const critical = {size: SHEET_MENU_ICON_SIZE, color: colors.alert}

  const deletion: SheetMenuItem = {
    key: 'delete',
    label: t('cluster.delete'),
    icon: <TrashIcon {...critical} />,
    destructive: true,
    onPress: onRemove,
  }
  const removal: SheetMenuItem = {
    key: 'remove',
    label: t('common.remove'),
    icon: <TrashIcon {...usual} />,
    onPress: onRemove,
  }
  const isForGood = source?.kind === 'all-elements'

  return [
    [{key: 'copy', label: t('common.copyLink'), icon: <LinkIcon {...usual} />, onPress: onCopy}],
    [
      {
        key: 'notInterested',
        label: t('common.notInterested'),
        icon: <EyeOffIcon {...usual} />,
        onPress: onDislike,
      },
      ...(canRemove && !isForGood ? [removal] : []),
    ],
    canRemove && isForGood ? [deletion] : [],
    [
      {
        key: 'report',
        label: t('profile.report'),
        icon: <FlagIcon {...critical} />,
        destructive: true,
        onPress: onReport,
      },
    ],
  ]
}
