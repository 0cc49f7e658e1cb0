import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ChatParticipant} from '@/data/repositories/records/chat'
import {BlockedUserIcon, UserIcon} from '@/ui/icons'
import {setBlocked} from '@/ui/people'
import {ActionConfirmationSheet, SheetMenuModal} from '@/ui/sheets'
import {refreshConversations} from '../../store/conversationPages'

type PeerMenuProps = {
  /** The other person of a direct conversation. */
  peer: ChatParticipant
  visible: boolean
  onClose: () => void
  onOpenProfile: (userId: string) => void
  onBlocked: () => void
}

export function PeerMenu({peer, visible, onClose, onOpenProfile, onBlocked}: PeerMenuProps) {
  const {t} = useTranslation()
  const [isAsking, setAsking] = useState(false)
  const {userId, user} = peer

  async function block() {
    if (!(await setBlocked(userId, true))) return
    void refreshConversations()
    onBlocked()
  }

  return (
    <>
      <SheetMenuModal
        visible={visible}
        onClose={onClose}
        awaitDismiss
        groups={[
          [
            {
              key: 'profile',
              label: t('chat.viewProfile'),
              Icon: UserIcon,
              onPress: () => onOpenProfile(userId),
            },
          ],
          [
            {
              key: 'block',
              label: t('profile.block'),
              Icon: BlockedUserIcon,
              destructive: true,
              onPress: () => setAsking(true),
            },
          ],
        ]}
      />
      <ActionConfirmationSheet
        visible={isAsking}
        title={`${t('profile.block')} @${user?.username ?? ''}`}
        description={t('profile.blockDescription')}
        actionLabel={t('profile.block')}
        avatar={user?.avatar}
        avatarSeed={userId}
        onClose={() => setAsking(false)}
        onConfirm={() => void block()}
      />
    </>
  )
}
