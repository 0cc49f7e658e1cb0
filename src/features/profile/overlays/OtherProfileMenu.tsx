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
  userId: string
  /** Until it has loaded, most rows wait for it. */
  profile: ProfileDetails | null
  link: string
  visible: boolean
  onClose: () => void
  onShare: () => void
  onBlock: () => void
}

/** What one can do with somebody else's profile besides looking at it. */
export function OtherProfileMenu({
  userId,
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
    openPage(Routes.INFINITE_CANVAS, {source: 'user', userId, requestAt: Date.now()})

  async function report() {
    const {showSuccess, showError} = useToastStore.getState()
    try {
      await repositories.profile.reportUser(userId)
      showSuccess({text: t('toast.userReported')})
    } catch {
      showError({text: t('toast.reportUserFailed')})
    }
  }

  const disabled = !profile
  const groups = [
    [
      {
        key: 'copy',
        label: t('common.copyLink'),
        Icon: LinkIcon,
        disabled,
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
        disabled,
        opensSheet: true,
        onPress: onShare,
      },
    ],
    [
      {
        key: 'block',
        label: t('profile.block'),
        Icon: BlockedUserIcon,
        destructive: true,
        disabled,
        onPress: () => setAsked('block'),
      },
      {
        key: 'report',
        label: t('profile.report'),
        Icon: FlagIcon,
        destructive: true,
        disabled,
        onPress: () => setAsked('report'),
      },
    ].filter(({key}) => key !== 'block' || !profile?.isBlocked),
  ]

  return (
    <>
      <SheetMenuModal awaitDismiss visible={visible} onClose={onClose} groups={groups} />
      {profile && shownQuestion ? (
        <ActionConfirmationSheet
          visible={asked !== null}
          title={`${t(`profile.${shownQuestion}`)} @${profile.username}`}
          description={t(`profile.${shownQuestion}Description`)}
          actionLabel={t(`profile.${shownQuestion}`)}
          avatar={profile.avatar}
          avatarSeed={profile.id}
          onClose={() => setAsked(null)}
          onConfirm={shownQuestion === 'block' ? onBlock : () => void report()}
        />
      ) : null}
    </>
  )
}
