import {createHash} from 'node:crypto'
import {parse} from '@0no-co/graphql.web'
import {MOCK_ANSWERS} from '@/data/mock/graphql/answers'
import {personShape} from '@/data/mock/graphql/peopleShapes'
import {recordOf, textOf, type Variables} from '@/data/mock/paging'
import {ME} from '@/data/mock/people'
import {getOperationDefinition, projectResult} from '@/data/mock/projection'
import {seenBy, viewerId} from '@/data/mock/viewer'
import {PERSISTED_HASHES} from '@/data/operations/persistedHashes'
import {POSSIBLE_TYPES} from '@/data/operations/possibleTypes'
import {type Accounts, personAt} from './accounts'
import type {Chat} from './chat'
import type {Sessions, Tokens} from './sessions'
import type {Uploads} from './uploads'

export type GraphQLAnswer = {status: number; body: object}

type Context = {
  accounts: Accounts
  sessions: Sessions
  uploads: Uploads
  chat: Chat
  origin: string
  accessToken: string
}

/** What can be asked before anybody is signed in. */
const OPEN_OPERATIONS = new Set([
  'GetAppConfig',
  'GetUsernameStatus',
  'IsEmailTaken',
  'IsValidEmail',
  'Login',
  'Logout',
  'RefreshAccessToken',
  'Register',
  'RequestPasswordReset',
  'SuggestUsernames',
])

/** Answers one request out of the mock world. */
export function answerGraphQL(body: unknown, context: Context): GraphQLAnswer {
  const {query, variables, extensions} = recordOf(body)
  try {
    const document = parse(textOf(query), {noLocation: true})
    const name = getOperationDefinition(document)?.name?.value ?? ''
    checkHash(name, textOf(query), recordOf(recordOf(extensions).persistedQuery).sha256Hash)

    const userId = context.sessions.userOf(context.accessToken)
    if (!OPEN_OPERATIONS.has(name) && !userId) {
      return refuse('Sign in first', {code: 'UNAUTHENTICATED'}, 401)
    }
    const given = recordOf(variables)
    const answer = seenBy(userId ?? ME.id, () => resolve(name, given, context))
    const data = projectResult(document, answer, given, POSSIBLE_TYPES)
    return {status: 200, body: {data}}
  } catch (error) {
    return refuse(error instanceof Error ? error.message : String(error), reasonOf(error))
  }
}

class BadRequest extends Error {
  readonly code = 'BAD_USER_INPUT'
}

/** The refresh goes past the client, so it may come without a hash. */
function checkHash(name: string, text: string, hash: unknown) {
  if (hash === undefined && (name === 'RefreshAccessToken' || !PERSISTED_HASHES[name])) return
  const expected = createHash('sha256').update(text).digest('hex')
  if (hash !== expected || hash !== PERSISTED_HASHES[name]) {
    throw new BadRequest(`The hash sent with ${name} is not that of its text`)
  }
}

function resolve(name: string, variables: Variables, context: Context) {
  const {accounts, sessions, uploads, chat, origin, accessToken} = context
  const input = recordOf(variables.input)
  if (name === 'RefreshAccessToken') {
    const tokens = sessions.renew(textOf(input.refreshToken))
    if (!tokens) throw Object.assign(new Error('Sign in again'), {code: 'UNAUTHENTICATED'})
    return authAnswer('refreshAccessToken', tokens)
  }

  const resolver = MOCK_ANSWERS[name]
  if (!resolver) throw new BadRequest(`There is no operation ${name}`)
  const userId = viewerId()
  uploads.spend(name, variables)
  chat.check(name, variables, userId)
  const answer = accounts.guard(name, input, () => resolver.resolve(variables))
  chat.follow(name, variables, userId)

  if (name === 'Logout') sessions.end(accessToken)
  if (name === 'Login') return authAnswer('login', sessions.issue(personAt(input.identifier).id))
  if (name === 'Register') return authAnswer('register', sessions.issue())
  if (name === 'Onboard') return authAnswer('onboard', sessions.issue())
  // The mock world describes its one user; the others know at least who they are.
  if (name === 'GetMyProfile' && userId !== ME.id) {
    return {me: {...recordOf(answer.me), ...personShape(userId), __typename: 'User'}}
  }
  if (name === 'CreateUpload') {
    const slot = recordOf(recordOf(answer.media).createUpload)
    const id = textOf(slot.uploadId)
    const mime = textOf(input.mime)
    const expiresAt = Date.parse(textOf(slot.expiresAt))
    uploads.open(id, {mime, size: Number(input.size), expiresAt})
    const headers = [{name: 'Content-Type', value: mime}]
    return {media: {createUpload: {...slot, uploadUrl: `${origin}/uploads/${id}`, headers}}}
  }
  return answer
}

function authAnswer(field: string, tokens: Tokens) {
  const answer = {__typename: 'AuthMutationResponse', ...tokens}
  return {auth: {__typename: 'AuthMutationGroup', [field]: answer}}
}

function refuse(message: string, extensions: object, status = 200): GraphQLAnswer {
  return {status, body: {data: null, errors: [{message, extensions}]}}
}

/** The app's own errors carry the reason as a code, and chat errors the people it is about. */
function reasonOf(error: unknown): object {
  const {name, message, code, userIds} = error as Error & {code?: string; userIds?: string[]}
  if (message.includes('account suspended')) return {code: 'FORBIDDEN', detail: 'ACCOUNT_SUSPENDED'}
  if (message.includes('invalid credentials')) return {code: 'AUTHENTICATION'}
  if (name === 'ChatError' || name === 'CommentError') {
    return {code: code === 'NOT_FOUND' ? code : 'BAD_USER_INPUT', detail: code, userIds}
  }
  return {code: code ?? 'INTERNAL'}
}
