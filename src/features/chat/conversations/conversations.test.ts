import type {ChatConversation, ChatMessage} from '@/data/repositories/records/chat'
import {i18n} from '@/platform/localisation'
import {previewOf} from './preview'
import {excerptOf, findConversations} from './search'

const {t} = i18n
beforeAll(() => i18n.changeLanguage('en'))

const member = (userId: string) => ({
  userId,
  user: {id: userId, username: `${userId}.x`, name: userId, avatar: null},
  role: 'member' as const,
  joinedAt: '',
  lastReadSeq: 0,
})

function aConversation(change: Partial<ChatConversation>): ChatConversation {
  return {
    id: '1',
    kind: 'group',
    name: 'Lamps',
    participants: [member('me'), member('Ada')],
    unreadCount: 0,
    lastSeq: 0,
    lastMessage: null,
    lastActivityAt: '',
    mentionedMe: false,
    ...change,
  }
}

describe('the last message in one line', () => {
  const message = {senderId: 'Ada', sender: {name: 'Ada'}, body: 'Hi', image: null, deletedAt: null}
  const photo = {body: '', image: {uri: 'x'}}

  it.each([
    [{}, 'Ada: Hi'],
    [{senderId: 'me'}, 'You: Hi'],
    [photo, 'Ada: Photo'],
    [{...photo, senderId: 'me'}, 'You: Photo'],
    [{senderId: 'me', body: '', localImageUri: 'x'}, 'You: Photo'],
    [{deletedAt: 'now'}, 'Message unsent'],
    [{deletedAt: 'now', senderId: 'me'}, 'You unsent a message'],
  ])('for %o is "%s"', (change, preview) => {
    const lastMessage = {...message, ...change} as ChatMessage
    expect(previewOf(aConversation({lastMessage}), 'me', t)).toBe(preview)
  })

  it('needs no name between two people', () => {
    const lastMessage = message as ChatMessage
    expect(previewOf(aConversation({kind: 'direct', lastMessage}), 'me', t)).toBe('Hi')
  })
})

it.each([
  ['  ', 1],
  ['LAMP', 1],
  ['ada.x', 1],
  ['me', 0],
])('finds by "%s" %i conversations', (query, count) => {
  expect(findConversations([aConversation({})], query, 'me', t)).toHaveLength(count)
})

it.each([
  ['İrem', 'irem'],
  ['Işık', 'ışık'],
])('finds %s by "%s"', (name, query) => {
  expect(findConversations([aConversation({name})], query, 'me', t)).toHaveLength(1)
})

it.each([
  ['a lamp', ['a ', 'lamp', '']],
  ['twelve signs lamp!', ['…welve signs ', 'lamp', '!']],
  ['abc💡 and so it LAMP', ['…💡 and so it ', 'LAMP', '']],
  ['İyi lamp', ['İyi ', 'lamp', '']],
  ['nothing', ['nothing', '', '']],
])('cuts "%s" around what was found', (body, pieces) => {
  expect(Object.values(excerptOf(body, ' lamp '))).toEqual(pieces)
})
