import {useTranslation} from 'react-i18next'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {EyeOffIcon, FlagIcon, LinkIcon, TrashIcon} from '@/ui/icons'
import type {SheetMenuItem} from '@/ui/sheets'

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
  const isSignedIn = useCurrentUser() !== null
  const canRemove = source && saved && isSignedIn

  const deletion: SheetMenuItem = {
    key: 'delete',
    label: t('cluster.delete'),
    Icon: TrashIcon,
    destructive: true,
    onPress: onRemove,
  }
  const removal: SheetMenuItem = {
    key: 'remove',
    label: t('common.remove'),
    Icon: TrashIcon,
    opensSheet: true,
    onPress: onRemove,
  }
  const isForGood = source?.kind === 'all-elements'

  return [
    [{key: 'copy', label: t('common.copyLink'), Icon: LinkIcon, onPress: onCopy}],
    [
      {
        key: 'notInterested',
        label: t('common.notInterested'),
        Icon: EyeOffIcon,
        onPress: onDislike,
      },
      ...(canRemove && !isForGood ? [removal] : []),
    ],
    canRemove && isForGood ? [deletion] : [],
    [
      {
        key: 'report',
        label: t('profile.report'),
        Icon: FlagIcon,
        destructive: true,
        onPress: onReport,
      },
    ],
  ]
}
