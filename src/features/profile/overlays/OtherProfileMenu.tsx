import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {Routes} from '@/platform/routes'
import {useTheme} from '@/platform/theme'
import {useLastPresent} from '@/platform/useLastPresent'
import {useOpenPage} from '@/platform/useOpenPage'
import {copyLink, useToastStore} from '@/ui/feedback'
import {BlockedUserIcon, FlagIcon, GridIcon, LinkIcon, ShareIcon} from '@/ui/icons'
import {ActionConfirmationSheet, SHEET_MENU_ICON_SIZE, SheetMenuModal} from '@/ui/sheets'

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
  const {colors} = useTheme()
  const openPage = useOpenPage()
  const [asked, setAsked] = useState<'block' | 'report' | null>(null)
  const shownQuestion = useLastPresent(asked)

  const icon = {size: SHEET_MENU_ICON_SIZE, color: colors.surfaceInverted}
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
        icon: <LinkIcon {...icon} />,
        onPress: () => void copyLink(link).catch(() => {}),
      },
      {
        key: 'canvas',
        label: t('canvas.viewCanvas'),
        icon: <GridIcon {...icon} />,
        onPress: openCanvas,
      },
      {
        key: 'share',
        label: t('profile.shareVia'),
        icon: <ShareIcon {...icon} />,
        onPress: onShare,
      },
    ],
    [
      {
        key: 'block',
        label: t('profile.block'),
        icon: <BlockedUserIcon {...icon} color={colors.alert} />,
        destructive: true,
        onPress: () => setAsked('block'),
      },
      {
        key: 'report',
        label: t('profile.report'),
        icon: <FlagIcon size={23} color={colors.alert} />,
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
