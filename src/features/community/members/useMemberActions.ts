import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {CommunityUser} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {appAlert, useToastStore} from '@/ui/feedback'
import {communityUserName} from '../communityUserName'

/** What an owner does about members, after a question where it removes somebody. */
export function useMemberActions(communityId: string, onDone: (userId: string) => void) {
  const {t} = useTranslation()
  /** Several at once, as a row can be pressed while another waits. */
  const [busyUserIds, setBusyUserIds] = useState<readonly string[]>([])

  async function act({id}: CommunityUser, change: () => Promise<void>, success: string) {
    const {showSuccess, showError} = useToastStore.getState()
    setBusyUserIds(ids => [...ids, id])
    try {
      await change()
      onDone(id)
      showSuccess({text: success})
    } catch {
      showError({text: t('community.manage.failed')})
    }
    setBusyUserIds(ids => ids.filter(other => other !== id))
  }

  function ask(user: CommunityUser, action: 'kick' | 'ban', onYes: () => void) {
    const name = communityUserName(user)
    appAlert(t(`community.manage.${action}Title`, {name}), t(`community.manage.${action}Message`), [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t(`community.manage.${action}`), style: 'destructive', onPress: onYes},
    ])
  }

  const {communities} = repositories
  return {
    busyUserIds,

    askToKick: (user: CommunityUser) =>
      ask(user, 'kick', () => {
        const kick = () => communities.kick(communityId, user.id)
        void act(user, kick, t('community.manage.kicked'))
      }),

    askToBan: (user: CommunityUser) =>
      ask(user, 'ban', () => {
        const ban = () => communities.ban(communityId, user.id, true)
        void act(user, ban, t('community.manage.banned'))
      }),

    unban(user: CommunityUser) {
      const unban = () => communities.unban(communityId, user.id)
      void act(user, unban, t('community.manage.unbanned'))
    },
  }
}
