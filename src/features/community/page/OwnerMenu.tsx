import {useTranslation} from 'react-i18next'
import {navigate} from '@/platform/pages/navigation'
import {BlockedUserIcon, GroupIcon, PencilIcon} from '@/ui/icons'
import {SheetMenuModal} from '@/ui/sheets'

type OwnerMenuProps = {communityId: string; visible: boolean; onClose: () => void}

export function OwnerMenu({communityId, visible, onClose}: OwnerMenuProps) {
  const {t} = useTranslation()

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
            Icon: PencilIcon,
            onPress: () => navigate('CommunityEdit', {communityId}),
          },
          {
            key: 'members',
            label: t('community.manage.members'),
            Icon: GroupIcon,
            onPress: () => navigate('CommunityMembers', {communityId, mode: 'members'}),
          },
          {
            key: 'bans',
            label: t('community.manage.bans'),
            Icon: BlockedUserIcon,
            onPress: () => navigate('CommunityMembers', {communityId, mode: 'bans'}),
          },
        ],
      ]}
    />
  )
}
