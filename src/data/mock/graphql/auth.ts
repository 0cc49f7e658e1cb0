import {EXISTING_EMAILS} from '../account'
import {recordOf, textOf, type Variables} from '../paging'
import {successShape} from './elementShapes'
import {ONBOARDING_TOPICS} from './onboardingTopics'
import {answeredAfter} from './resolvers'

export const MOCK_AUTH = {
  existingEmails: new Set<string>(EXISTING_EMAILS),
  takenUsernames: new Set(['tavik', 'admin', 'test']),
  validUsername: /^[a-z0-9_.]{2,30}$/,
  /** Logs nobody in, to rehearse a suspended account. */
  suspendedPassword: 'haltnow',
}
const MIN_PASSWORD_LENGTH = 8

const noTokens = (field: string) => ({
  auth: {
    __typename: 'AuthMutationGroup',
    [field]: {__typename: 'AuthMutationResponse', accessToken: null, refreshToken: null},
  },
})
const userSuccess = (field: string) => ({user: successShape('UserMutationGroup', field)})

export const authResolvers = answeredAfter(350, {
  IsValidEmail: ({input}) => ({
    isValidEmail: /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(textOf(input).trim()),
  }),
  IsEmailTaken: ({email}) => ({
    isEmailTaken: MOCK_AUTH.existingEmails.has(textOf(email).trim().toLowerCase()),
  }),
  Register: () => noTokens('register'),
  Onboard: () => noTokens('onboard'),
  Login: ({input}) => {
    const password = textOf(recordOf(input).password)
    if (password === MOCK_AUTH.suspendedPassword) throw new Error('mock: account suspended')
    if (password.length < MIN_PASSWORD_LENGTH) throw new Error('mock: invalid credentials')
    return noTokens('login')
  },
  RequestPasswordReset: ({input}) => {
    const {email, username} = recordOf(input)
    const success = !textOf(email ?? username)
      .toLowerCase()
      .includes('fail')
    const requestPasswordReset = {__typename: 'MutationResponse', success}
    return {auth: {__typename: 'AuthMutationGroup', requestPasswordReset}}
  },
  GetUsernameStatus: variables => {
    const username = textOf(variables.username).trim().toLowerCase()
    return {
      username: {
        __typename: 'Username',
        username,
        isValid: MOCK_AUTH.validUsername.test(username),
        isAvailable: !MOCK_AUTH.takenUsernames.has(username),
        isOffensive: false,
      },
    }
  },
  SuggestUsernames: variables => ({
    suggestUsernames: suggestedUsernames(variables).map(username => ({
      __typename: 'UsernameSuggestion',
      username,
    })),
  }),
  SetAge: () => userSuccess('setAge'),
  SetGender: () => userSuccess('setGender'),
  TopicCategories: () => ({
    topicCategories: {
      __typename: 'CategoryList',
      items: ONBOARDING_TOPICS.map(({id, name, clusters}) => ({
        __typename: 'Category',
        id,
        name,
        clusters: {
          __typename: 'ClusterList',
          items: clusters.map(cluster => ({__typename: 'Cluster', ...cluster})),
        },
      })),
    },
  }),
  SelectTopics: () => userSuccess('selectTopics'),
})

function suggestedUsernames({fullName, limit}: Variables): string[] {
  const [word] = textOf(fullName).trim().toLowerCase().split(/\s+/)
  if (!word) return []
  const candidates = [word, `${word}_`, `${word}01`, `the${word}`]
  return typeof limit === 'number' ? candidates.slice(0, limit) : candidates
}
