import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {repositories} from '@/data/repositories/repositories'
import {appAlert, useToastStore} from '@/ui/feedback'
import {BlockedUserIcon, TrashIcon} from '@/ui/icons'
import {SheetMenuModal} from '@/ui/sheets'
import type {FeedPost} from './feedPost'

/** Lets a community's owner remove a post, or its author with all of theirs. */
export function useModeration(onRemoved?: () => void) {
  const {t} = useTranslation()
  const [post, setPost] = useState<FeedPost | null>(null)

  async function moderate(change: Promise<unknown>, success: string) {
    const {showSuccess, showError} = useToastStore.getState()
    try {
      await change
    } catch {
      return showError({text: t('community.manage.failed')})
    }
    showSuccess({text: success})
    onRemoved?.()
  }

  function askToRemove({community, postId}: FeedPost) {
    if (!community || !postId) return
    appAlert(t('community.manage.removePostTitle'), t('community.manage.removePostMessage'), [
      {text: t('common.cancel'), style: 'cancel'},
      {
        text: t('community.manage.removePost'),
        style: 'destructive',
        onPress: () =>
          void moderate(removePost(community.id, postId), t('community.manage.postRemoved')),
      },
    ])
  }

  function askToBan({community, author}: FeedPost) {
    if (!community || !author) return
    const name = author.username ?? ''
    appAlert(t('community.manage.banTitle', {name}), t('community.manage.banMessage'), [
      {text: t('common.cancel'), style: 'cancel'},
      {
        text: t('community.manage.ban'),
        style: 'destructive',
        onPress: () =>
          void moderate(
            repositories.communities.ban(community.id, author.id, true),
            t('community.manage.banned'),
          ),
      },
    ])
  }

  const menu = (
    <SheetMenuModal
      visible={post !== null}
      onClose={() => setPost(null)}
      awaitDismiss
      groups={[
        [
          {
            key: 'remove',
            label: t('community.manage.removePost'),
            Icon: TrashIcon,
            destructive: true,
            onPress: () => post && askToRemove(post),
          },
          {
            key: 'ban',
            label: t('community.manage.banAuthor'),
            Icon: BlockedUserIcon,
            destructive: true,
            onPress: () => post && askToBan(post),
          },
        ],
      ]}
    />
  )
  return {openMenu: setPost, menu}
}

async function removePost(communityId: string, postId: string) {
  const isRemoved = await repositories.communities.removePost(communityId, postId)
  if (!isRemoved) throw new Error('The service kept the post')
}
