import {
  EXISTING_EMAILS,
  applyMockAccountDetailsUpdate,
  getMockAccountDetails,
} from '@/data/mock/account'
import {MOCK_AUTH} from '@/data/mock/graphql/auth'
import {textOf, type Variables} from '@/data/mock/paging'
import {ME, type MockUser, OTHER_USERS} from '@/data/mock/people'

const ACCOUNT_OPERATIONS = ['Register', 'Login', 'ChangePassword', 'UpdateProfile']

class AccountRefusal extends Error {
  constructor(readonly code: 'ALREADY_EXISTS' | 'AUTHENTICATION') {
    super(code === 'ALREADY_EXISTS' ? 'Somebody has it already' : 'Wrong password')
  }
}

/**
 * One account for each address and user name, and one password for each account. Whoever was in the mock world
 * before comes in with any password that it takes.
 */
export function createAccounts() {
  const {existingEmails} = MOCK_AUTH
  for (const {username} of OTHER_USERS) existingEmails.add(emailAt(username))
  const passwords = new Map<string, string>()

  return {
    /** Lets the mock world answer, unless that would break a rule. */
    guard<Answer>(operation: string, input: Variables, answer: () => Answer): Answer {
      if (operation === 'Onboard') return takeName(normalized(input.username), answer)
      if (!ACCOUNT_OPERATIONS.includes(operation)) return answer()
      const own = getMockAccountDetails().email
      const email = normalized(input.email) || emailOf(input.identifier) || own
      const isClaimed = operation === 'Register' || (operation === 'UpdateProfile' && email !== own)
      if (isClaimed && existingEmails.has(email)) throw new AccountRefusal('ALREADY_EXISTS')

      const known = passwords.get(email)
      const isAsked = operation === 'Login' || operation === 'ChangePassword'
      if (isAsked && known !== undefined && known !== input.password) {
        throw new AccountRefusal('AUTHENTICATION')
      }

      const answered = answer()
      existingEmails.add(email)
      if (personAt(input.identifier) !== ME) return answered
      const password = operation === 'Login' ? known : (input.newPassword ?? input.password)
      const kept = textOf(password ?? passwords.get(own))
      if (operation === 'UpdateProfile' && isClaimed) {
        existingEmails.delete(own)
        passwords.delete(own)
      }
      if (kept) passwords.set(email, kept)
      applyMockAccountDetailsUpdate({email})
      return answered
    },
  }
}

export type Accounts = ReturnType<typeof createAccounts>

function takeName<Answer>(name: string, answer: () => Answer): Answer {
  const {takenUsernames} = MOCK_AUTH
  if (takenUsernames.has(name)) throw new AccountRefusal('ALREADY_EXISTS')
  const answered = answer()
  takenUsernames.add(name)
  return answered
}

/** Who signs in: others of the mock world by their names, and everybody else is its user. */
export function personAt(identifier: unknown): MockUser {
  const name = normalized(identifier)
  return OTHER_USERS.find(({username}) => [username, emailAt(username)].includes(name)) ?? ME
}

/** People also sign in by their user name. */
function emailOf(identifier: unknown): string {
  const name = normalized(identifier)
  if (!name || name.includes('@')) return name
  const {username} = personAt(name)
  if (username !== ME.username) return emailAt(username)
  return name === username ? getMockAccountDetails().email : EXISTING_EMAILS[0]
}

function emailAt(username: string): string {
  return `${username}@tavik.example`
}

function normalized(text: unknown): string {
  return textOf(text).trim().toLowerCase()
}
