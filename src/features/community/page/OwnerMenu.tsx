import {useTranslation} from 'react-i18next'
import {navigate} from '@/platform/navigation'
import {useTheme} from '@/platform/theme'
import {BlockedUserIcon, GroupIcon, PencilIcon} from '@/ui/icons'
import {SHEET_MENU_ICON_SIZE, SheetMenuModal} from '@/ui/sheets'

type OwnerMenuProps = {communityId: string; visible: boolean; onClose: () => void}

export function OwnerMenu({communityId, visible, onClose}: OwnerMenuProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const icon = {size: SHEET_MENU_ICON_SIZE, color: colors.surfaceInverted}

  return (
    <SheetMenuModal
      visible={visible}
      onClose={onClose}
      awaitDismiss
      groups={[
        [
          {
            key: 'edit',
            label: t('community.manage.edit'),
            icon: <PencilIcon {...icon} />,
            onPress: () => navigate('CommunityEdit', {communityId}),
          },
          {
            key: 'members',
            label: t('community.manage.members'),
            icon: <GroupIcon {...icon} />,
            onPress: () => navigate('CommunityMembers', {communityId, mode: 'members'}),
          },
          {
            key: 'bans',
            label: t('community.manage.bans'),
            icon: <BlockedUserIcon {...icon} />,
            onPress: () => navigate('CommunityMembers', {communityId, mode: 'bans'}),
          },
        ],
      ]}
    />
  )
}
