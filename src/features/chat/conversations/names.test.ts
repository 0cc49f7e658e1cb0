import type {ChatConversation} from '@/data/repositories/records/chat'
import {conversationTitle} from './names'

const t = ((key: string) => key) as unknown as Parameters<typeof conversationTitle>[2]

function aConversation(kind: ChatConversation['kind'], names: (string | null)[], name = '') {
  const participants = ['Me', ...names].map((fullName, place) => ({
    userId: place === 0 ? 'me' : `user-${place}`,
    user: fullName === null ? null : {id: '', username: 'username', name: fullName, avatar: null},
  }))
  return {kind, name, participants} as unknown as ChatConversation
}

it.each([
  ['its own name', aConversation('group', ['Ann'], 'Studio'), 'Studio'],
  ['the first three others', aConversation('group', ['Ann', 'Bo', 'Cy', 'Di']), 'Ann、Bo、Cy'],
  ['gone members, too', aConversation('group', ['Ann', null]), 'Ann、chat.deletedUser'],
  ['the user alone', aConversation('group', []), 'chat.untitledGroup'],
  ['the other of two', aConversation('direct', ['Ann']), 'Ann'],
  ['the user name for want of a name', aConversation('direct', ['']), 'username'],
  ['somebody who is gone', aConversation('direct', [null]), 'chat.deletedUser'],
])('is titled after %s', (_, conversation, title) => {
  expect(conversationTitle(conversation, 'me', t)).toBe(title)
})

it('has no title for a stranger', () => {
  expect(conversationTitle(aConversation('direct', ['Ann']), null, t)).toBe('chat.deletedUser')
})
