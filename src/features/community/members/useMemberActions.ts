import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {CommunityUser} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {appAlert, useToastStore} from '@/ui/feedback'
import {communityUserName} from '../communityUserName'

/** What an owner does about members, after a question where it removes somebody. */
export function useMemberActions(communityId: string, onDone: (userId: string) => void) {
  const {t} = useTranslation()
  const [busyUserId, setBusyUserId] = useState<string | null>(null)

  async function act({id}: CommunityUser, change: () => Promise<void>, success: string) {
    const {showSuccess, showError} = useToastStore.getState()
    setBusyUserId(id)
    try {
      await change()
      onDone(id)
      showSuccess({text: success})
    } catch {
      showError({text: t('community.manage.failed')})
    }
    setBusyUserId(null)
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
    busyUserId,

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
