import {setAuthFailureHandler, setStoredSessionCheck} from '@/data/client/auth/refreshTokens'
import {setMockBackend} from '@/data/client/mockBackend'
import {withContentFilter} from '@/data/mock/contentFilter'
import {mockBackend} from '@/data/mock/mockBackend'
import {MockFeatureFlagRepository} from '@/data/mock/repositories/MockFeatureFlagRepository'
import {withScenario} from '@/data/mock/scenarios'
import {
  MOCK_SCENARIO,
  USES_MOCK,
  dataSourceFor,
  type DataSource,
  type MockScenario,
} from '@/platform/config'
import {ApiFeatureFlagRepository} from './api/ApiFeatureFlagRepository'
import {apiRepositories} from './api/apiRepositories'
import type {Domain, RepositorySet} from './contracts/RepositorySet'
import {mockRepositories} from './mockRepositories'
import {endExpiredSession} from './session/sessionExpiry'
import {isSessionStored} from './session/sessionStore'

/** The service leaves out by itself what the user hides. */
const FILTERED_HERE: readonly Domain[] = [
  'feed',
  'explore',
  'profile',
  'cluster',
  'element',
  'search',
]
/** Signing in and the switches work under every scenario. */
const WITHOUT_SCENARIO: readonly Domain[] = ['content', 'auth', 'flags']

export function createRepositories(
  sourceOf: (domain: Domain) => DataSource,
  scenario: MockScenario = 'default',
): RepositorySet {
  const flags =
    sourceOf('flags') === 'api' ? new ApiFeatureFlagRepository() : new MockFeatureFlagRepository()

  function make<Key extends Domain>(domain: Key): RepositorySet[Key] {
    if (sourceOf(domain) === 'api') return apiRepositories[domain](flags)
    const mock = mockRepositories[domain](flags)
    const filtered = FILTERED_HERE.includes(domain) ? withContentFilter(mock) : mock
    return WITHOUT_SCENARIO.includes(domain) ? filtered : withScenario(filtered, domain, scenario)
  }

  return {
    content: make('content'),
    auth: make('auth'),
    flags,
    feed: make('feed'),
    explore: make('explore'),
    shop: make('shop'),
    profile: make('profile'),
    search: make('search'),
    cluster: make('cluster'),
    element: make('element'),
    activity: make('activity'),
    account: make('account'),
    contacts: make('contacts'),
    chat: make('chat'),
    comments: make('comments'),
    communities: make('communities'),
  }
}

if (USES_MOCK) setMockBackend(mockBackend)
setAuthFailureHandler(endExpiredSession)
setStoredSessionCheck(isSessionStored)

/**
 * For what users do, and for what is read once. What stays on a screen is read by hooks with a document
 * of their own, which hear of every change.
 */
export const repositories = createRepositories(dataSourceFor, MOCK_SCENARIO)

export function useIntroContent() {
  return repositories.content.getIntroContent()
}
