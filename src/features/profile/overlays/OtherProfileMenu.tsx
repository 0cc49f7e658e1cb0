import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useLastPresent} from '@/platform/useLastPresent'
import {copyLink, useToastStore} from '@/ui/feedback'
import {BlockedUserIcon, FlagIcon, GridIcon, LinkIcon, ShareIcon} from '@/ui/icons'
import {ActionConfirmationSheet, SheetMenuModal} from '@/ui/sheets'

type OtherProfileMenuProps = {
  profile: ProfileDetails
  link: string
  visible: boolean
  onClose: () => void
  onShare: () => void
  onBlock: () => void
}

/** What one can do with somebody else's profile besides looking at it. */
export function OtherProfileMenu({
  profile,
  link,
  visible,
  onClose,
  onShare,
  onBlock,
}: OtherProfileMenuProps) {
  const {t} = useTranslation()
  const openPage = useOpenPage()
  const [asked, setAsked] = useState<'block' | 'report' | null>(null)
  const shownQuestion = useLastPresent(asked)

  const openCanvas = () =>
    openPage(Routes.INFINITE_CANVAS, {source: 'user', userId: profile.id, requestAt: Date.now()})

  async function report(userId: string) {
    const {showSuccess, showError} = useToastStore.getState()
    try {
      await repositories.profile.reportUser(userId)
      showSuccess({text: t('toast.userReported')})
    } catch {
      showError({text: t('toast.reportUserFailed')})
    }
  }

  const groups = [
    [
      {
        key: 'copy',
        label: t('common.copyLink'),
        Icon: LinkIcon,
        onPress: () => void copyLink(link).catch(() => {}),
      },
      {
        key: 'canvas',
        label: t('canvas.viewCanvas'),
        Icon: GridIcon,
        onPress: openCanvas,
      },
      {
        key: 'share',
        label: t('profile.shareVia'),
        Icon: ShareIcon,
        onPress: onShare,
      },
    ],
    [
      {
        key: 'block',
        label: t('profile.block'),
        Icon: BlockedUserIcon,
        destructive: true,
        onPress: () => setAsked('block'),
      },
      {
        key: 'report',
        label: t('profile.report'),
        Icon: FlagIcon,
        destructive: true,
        onPress: () => setAsked('report'),
      },
    ].filter(({key}) => key !== 'block' || !profile.isBlocked),
  ]

  return (
    <>
      <SheetMenuModal awaitDismiss visible={visible} onClose={onClose} groups={groups} />
      {shownQuestion ? (
        <ActionConfirmationSheet
          visible={asked !== null}
          title={`${t(`profile.${shownQuestion}`)} @${profile.username}`}
          description={t(`profile.${shownQuestion}Description`)}
          actionLabel={t(`profile.${shownQuestion}`)}
          avatar={profile.avatar}
          avatarSeed={profile.id}
          onClose={() => setAsked(null)}
          onConfirm={shownQuestion === 'block' ? onBlock : () => void report(profile.id)}
        />
      ) : null}
    </>
  )
}
