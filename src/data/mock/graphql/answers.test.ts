import {Kind, parse, type DocumentNode} from '@0no-co/graphql.web'
import {POSSIBLE_TYPES} from '@/data/operations/possibleTypes'
import {isRecord} from '@/platform/isRecord'
import {documentsIn, operations} from '../../../../scripts/hashes.cjs'
import {addComment} from '../comments/mockComments'
import {projectResult} from '../projection'
import {MOCK_ANSWERS} from './answers'

// The first goes to the service outside the client, the others nowhere at all.
const NEVER_ASKED = [
  'RefreshAccessToken',
  'AutoTagClusters',
  'AutoTagElements',
  'AutoTagKeywords',
  'SpotlightElements',
]

const {id: commentId} = addComment('listed-2-el-4', 'Where is this?')

const COMMON_VARIABLES = {
  id: 'listed-2-el-4',
  elementId: 'listed-2-el-4',
  elementIds: ['listed-2-el-4'],
  clusterId: 'me-c-0',
  userId: 'u-me',
  communityId: 'c0000000-0000-4000-8000-000000000001',
  channel: 'communities:all',
  searchTerm: 'ink',
  query: 'a',
  keyword: 'a',
  url: 'https://journal.example/rooms',
  body: 'Hello',
  password: 'long enough',
  includePinnedState: true,
  meta: {pageSize: 20},
  commentId,
  conversationId: 'conv_mock_group',
  toConversationId: 'conv_mock_dm1',
  messageId: 'conv_mock_group-m3',
  emoji: '👍',
}
const OWN_VARIABLES: Record<string, object> = {
  Community: {id: COMMON_VARIABLES.communityId},
  GetChatConversation: {id: 'conv_mock_group'},
  LeaveGroupChat: {conversationId: 'conv_mock_dm2'},
  StartDirectChat: {userId: 'u-3'},
  RemoveGroupChatMember: {userId: 'u-4'},
  DeleteElementComment: {commentId: addComment('listed-2-el-4', 'Never mind').id},
}

const asked = [...documentsIn(operations)].filter(([name]) => !NEVER_ASKED.includes(name))

// A field missing further down is not noticed: it comes as null, as many do on purpose.
it.each(asked)('answers %s, and names the type of whatever its fragments read', (name, {text}) => {
  const document = parse(text, {noLocation: true})
  const variables = {...COMMON_VARIABLES, ...OWN_VARIABLES[name]}
  const value = MOCK_ANSWERS[name]?.resolve({...variables, input: variables})
  const data = projectResult(document, value ?? {}, variables, POSSIBLE_TYPES)

  const rootFields = Object.entries(data).filter(([, answer]) => answer === null)
  expect(rootFields.map(([field]) => field)).toEqual(
    name === 'GetAppConfig' ? ['minimalAppVersion'] : [],
  )
  expect(objectsWithoutType(document, {__typename: 'Root', ...value})).toEqual([])
})

type Selection = {
  kind: string
  name?: {value: string}
  selectionSet?: {selections: Selection[]}
}

/** A fragment finds nothing in an object that does not say what it is. */
function objectsWithoutType(document: DocumentNode, value: unknown): string[] {
  const definitions = document.definitions as unknown as Selection[]
  const fragmentOf = (spread: Selection) =>
    definitions.find(
      ({kind, name}) => kind === Kind.FRAGMENT_DEFINITION && name?.value === spread.name?.value,
    )

  const look = (selections: Selection[], source: unknown, path: string): string[] => {
    if (Array.isArray(source)) return source.flatMap(item => look(selections, item, path))
    if (!isRecord(source)) return []
    return selections.flatMap(selection => {
      if (selection.kind === Kind.FIELD) {
        const field = selection.name?.value ?? ''
        return look(selection.selectionSet?.selections ?? [], source[field], `${path}.${field}`)
      }
      if (typeof source.__typename !== 'string') return [path]
      const fragment = selection.kind === Kind.INLINE_FRAGMENT ? selection : fragmentOf(selection)
      return look(fragment?.selectionSet?.selections ?? [], source, path)
    })
  }
  return look(definitions[0]?.selectionSet?.selections ?? [], value, '')
}
