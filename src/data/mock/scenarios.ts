import type {MockScenario} from '@/platform/config'
import {isRecord} from '@/platform/isRecord'
import {wait} from './wait'

export const SLOW_EXTRA_MS = 2500

export class MockScenarioError extends Error {
  override readonly name = 'MockScenarioError'

  constructor(domain: string, method: string) {
    super(`[mock:error] ${domain}.${method} 模拟失败`)
  }
}

// These send their request through the client, where the mock exchange plays the scenario.
const EXEMPT_METHODS: Record<string, readonly string[]> = {
  feed: [
    'getForYouFeed',
    'getFollowingFeed',
    'getActivityUnread',
    'ensureForYouFeedReady',
    'getMyLandingProfile',
  ],
  element: ['deleteElement', 'getElement', 'getRelated', 'setSourceUrl', 'report'],
  explore: ['getElements'],
  profile: [
    'getProfile',
    'getElements',
    'getCollections',
    'setFollowing',
    'updateAvatar',
    'setBlocked',
    'reportUser',
  ],
  activity: ['getActivityPage', 'getFollowSuggestions', 'markAllRead', 'setFollowing'],
  account: ['updateContentFiltering'],
  search: ['forgetHistoryItem', 'clearHistory', 'rememberSearchTerm'],
  cluster: [
    'getCluster',
    'getElements',
    'setFollowing',
    'reorderElements',
    'updateCluster',
    'setPinned',
    'deleteCluster',
    'setCover',
    'detachFromParent',
    'removeElements',
    'moveElements',
    'connectElements',
    'createCluster',
  ],
}

/** Makes a mock repository slow, empty or failing, to rehearse what screens do then. */
export function withScenario<Repository extends object>(
  repository: Repository,
  domain: string,
  scenario: MockScenario,
): Repository {
  if (scenario === 'default' || scenario === 'newAccount') return repository

  return decorateOperations(repository, (result, method) => {
    if (method === 'getMe' || EXEMPT_METHODS[domain]?.includes(method)) return result
    return play(result, domain, method, scenario)
  })
}

async function play(
  result: Promise<unknown>,
  domain: string,
  method: string,
  scenario: MockScenario,
) {
  if (scenario === 'error') {
    await result.catch(() => {})
    throw new MockScenarioError(domain, method)
  }
  if (scenario !== 'slow') return emptyLike(await result)

  const [answer] = await Promise.allSettled([result, wait(SLOW_EXTRA_MS)])
  if (answer.status === 'rejected') throw answer.reason
  return answer.value
}

function emptyLike(result: unknown): unknown {
  if (Array.isArray(result)) return []
  if (isRecord(result) && Array.isArray(result.items)) {
    return {...result, items: [], nextCursor: null}
  }
  return result
}

/** Passes every asynchronous result through `decorate`; the rest of the repository stays as it is. */
export function decorateOperations<Repository extends object>(
  repository: Repository,
  decorate: (result: Promise<unknown>, method: string) => Promise<unknown>,
): Repository {
  return new Proxy(repository, {
    get(target, name) {
      const member: unknown = Reflect.get(target, name)
      if (typeof member !== 'function') return member
      return (...args: unknown[]) => {
        const result: unknown = Reflect.apply(member, target, args)
        return result instanceof Promise ? decorate(result, String(name)) : result
      }
    },
  })
}
