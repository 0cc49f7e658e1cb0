import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ChatParticipant} from '@/data/repositories/records/chat'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {AddUserIcon, TrashIcon, UserIcon} from '@/ui/icons'
import {ActionConfirmationSheet, SheetMenuModal} from '@/ui/sheets'
import {nameOfUser} from '../conversations/names'
import {removeGroupChatMember, setGroupChatMemberRole} from '../store/groups'
import {useGroupAction} from './useGroupAction'

type MemberMenuProps = {
  conversationId: string
  /** Null while the menu is closed. */
  member: ChatParticipant | null
  canManage: boolean
  onClose: () => void
}

/** What can be done with a member of a group, and the question before one is removed. */
export function MemberMenu({conversationId, member, canManage, onClose}: MemberMenuProps) {
  const {t} = useTranslation()
  const openPage = useOpenPage()
  const {run} = useGroupAction()
  // Both stay known while their sheets leave.
  const [shown, setShown] = useState(member)
  if (member && member !== shown) setShown(member)
  const [removed, setRemoved] = useState<ChatParticipant | null>(null)
  const [isAsking, setIsAsking] = useState(false)
  const isAdmin = shown?.role === 'admin'

  return (
    <>
      <SheetMenuModal
        awaitDismiss
        visible={member !== null}
        onClose={onClose}
        groups={
          shown
            ? [
                [
                  {
                    key: 'profile',
                    label: t('chat.viewProfile'),
                    Icon: UserIcon,
                    onPress: () => openPage(Routes.PROFILE, {userId: shown.userId}),
                  },
                  ...(canManage
                    ? [
                        {
                          key: 'role',
                          label: t(isAdmin ? 'chat.removeAdmin' : 'chat.makeAdmin'),
                          Icon: AddUserIcon,
                          onPress: () =>
                            void run(() =>
                              setGroupChatMemberRole(
                                conversationId,
                                shown.userId,
                                isAdmin ? 'member' : 'admin',
                              ),
                            ),
                        },
                      ]
                    : []),
                ],
                canManage
                  ? [
                      {
                        key: 'remove',
                        label: t('chat.removeMember'),
                        destructive: true,
                        Icon: TrashIcon,
                        onPress() {
                          setRemoved(shown)
                          setIsAsking(true)
                        },
                      },
                    ]
                  : [],
              ]
            : []
        }
      />
      <ActionConfirmationSheet
        visible={isAsking}
        avatar={removed?.user?.avatar}
        avatarSeed={removed?.userId}
        title={t('chat.removeMemberTitle', {name: nameOfUser(removed?.user, t)})}
        description={t('chat.removeMemberDescription')}
        actionLabel={t('chat.removeMember')}
        onClose={() => setIsAsking(false)}
        onConfirm={() => {
          setIsAsking(false)
          if (removed) void run(() => removeGroupChatMember(conversationId, removed.userId))
        }}
      />
    </>
  )
}
