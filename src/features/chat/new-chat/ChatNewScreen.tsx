import {StackActions} from '@react-navigation/native'
import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {CHAT_MAX_GROUP_MEMBERS} from '@/data/repositories/records/chat'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useBackInstead} from '@/platform/pages/useBackInstead'
import {useToastStore} from '@/ui/feedback'
import type {Person as ChatPickerPerson} from '@/ui/people'
import {addGroupChatMembers, createGroupChat, openDirectChat} from '../store/groups'
import {useConversation} from '../store/useConversation'
import {useChatErrorToast} from '../useChatErrorToast'
import {PeoplePicker} from './PeoplePicker'

const REASONS = {
  CHAT_BLOCKED: 'chat.errorBlocked',
  CHAT_MEMBER_BLOCKED: 'chat.errorMemberBlocked',
  CHAT_GROUP_FULL: 'chat.groupFull',
} as const

/** Chooses whom to talk to: one person, some for a new group, or more for a group that exists. */
export function ChatNewScreen({route: {params}, navigation}: ScreenProps<'ChatNew'>) {
  const {t} = useTranslation()
  const groupId = params?.addToConversationId
  const group = useConversation(groupId ?? '')
  const showError = useChatErrorToast()
  const [isGrouping, setIsGrouping] = useState(groupId !== undefined)
  const [chosen, setChosen] = useState<readonly ChatPickerPerson[]>([])
  const [groupName, setGroupName] = useState('')
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isNewGroup = isGrouping && groupId === undefined

  function leaveGroupMode() {
    setIsGrouping(false)
    setChosen([])
    setGroupName('')
  }
  useBackInstead(isNewGroup, leaveGroupMode)

  function toggle(person: ChatPickerPerson) {
    const others = chosen.filter(({id}) => id !== person.id)
    const memberCount = group?.participants.length ?? 1
    if (others.length < chosen.length) setChosen(others)
    else if (memberCount + chosen.length < CHAT_MAX_GROUP_MEMBERS) setChosen([...chosen, person])
    else {
      const text = t('chat.groupFull', {count: CHAT_MAX_GROUP_MEMBERS})
      useToastStore.getState().showError({text})
    }
  }

  /** One at a time; a refusal leaves the page as it was. */
  async function submit(act: () => Promise<{id: string} | void>) {
    if (isSubmitting) return
    setIsSubmitting(true)
    try {
      const conversation = await act()
      if (!conversation || !navigation.isFocused()) return leavePage(navigation)
      navigation.dispatch(StackActions.replace('ChatThread', {conversationId: conversation.id}))
    } catch (error) {
      setIsSubmitting(false)
      showError(error, groupId ? 'chat.actionFailed' : 'chat.createFailed', REASONS)
    }
  }

  const ids = chosen.map(({id}) => id)
  return (
    <PeoplePicker
      title={t(groupId ? 'chat.addMembers' : isGrouping ? 'chat.newGroup' : 'chat.newMessage')}
      hiddenIds={group?.participants.map(({userId}) => userId) ?? []}
      chosen={isGrouping ? chosen : null}
      isSubmitting={isSubmitting}
      onBack={isNewGroup ? leaveGroupMode : () => navigation.goBack()}
      onStartGroup={() => setIsGrouping(true)}
      onPressPerson={person =>
        isGrouping ? toggle(person) : void submit(() => openDirectChat(person.id))
      }
      submission={
        groupId
          ? {
              text: t('chat.addCount', {count: chosen.length}),
              onSubmit: () => void submit(() => addGroupChatMembers(groupId, ids)),
            }
          : {
              text: t('chat.createGroup', {count: chosen.length + 1}),
              groupName,
              onRename: setGroupName,
              disabled: chosen.length < 2,
              onSubmit: () => void submit(() => createGroupChat(groupName.trim() || null, ids)),
            }
      }
    />
  )
}
