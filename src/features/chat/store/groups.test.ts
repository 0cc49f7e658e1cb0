import {ChatError, type ChatConversation} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {aConversation} from '@/data/repositories/testing/aConversation'
import {changeConversations, useChatStore} from './chatStore'
import {
  addGroupChatMembers,
  leaveGroupChat,
  removeGroupChatMember,
  renameGroupChat,
  setGroupChatMemberRole,
} from './groups'

const {chat} = repositories
const before = aConversation('group', 1, {kind: 'group', name: 'Kilns'})
const [ann, bo] = before.participants as [Member, Member]
type Member = ChatConversation['participants'][number]

it.each<[string, keyof typeof chat, () => Promise<void>, Partial<ChatConversation> | null]>([
  ['a new name', 'renameGroup', () => renameGroupChat('group', 'Lamps'), {name: 'Lamps'}],
  [
    'a new member',
    'addMembers',
    () => addGroupChatMembers('group', ['cy']),
    {participants: [ann, bo, {...bo, userId: 'cy'}]},
  ],
  [
    'a removed member',
    'removeMember',
    () => removeGroupChatMember('group', 'bo'),
    {participants: [ann]},
  ],
  [
    'a new admin',
    'setMemberRole',
    () => setGroupChatMemberRole('group', 'bo', 'admin'),
    {participants: [ann, {...bo, role: 'admin'}]},
  ],
  ['leaving', 'leaveGroup', () => leaveGroupChat('group'), null],
])('calls %s failed only if the service has not done it', async (_, operation, ask, change) => {
  changeConversations(() => [before])
  const lost = new Error('Network request failed')
  jest.spyOn(chat, operation).mockRejectedValue(lost)
  const look = jest.spyOn(chat, 'getConversation').mockResolvedValue(before)
  await expect(ask()).rejects.toBe(lost)

  if (change) look.mockResolvedValue({...before, ...change})
  else look.mockRejectedValue(new ChatError('Not found', 'NOT_FOUND'))
  await ask()
  expect(useChatStore.getState().conversations).toMatchObject(change ? [change] : [])
})
