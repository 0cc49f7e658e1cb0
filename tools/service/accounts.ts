import {
  EXISTING_EMAILS,
  applyMockAccountDetailsUpdate,
  getMockAccountDetails,
} from '@/data/mock/account'
import {MOCK_AUTH} from '@/data/mock/graphql/auth'
import {textOf, type Variables} from '@/data/mock/paging'
import {ME} from '@/data/mock/people'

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
      const password = operation === 'Login' ? known : (input.newPassword ?? input.password)
      const kept = textOf(password ?? passwords.get(own))
      if (kept) passwords.set(email, kept)
      existingEmails.add(email)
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

/** People also sign in by their user name. */
function emailOf(identifier: unknown): string {
  const name = normalized(identifier)
  if (!name || name.includes('@')) return name
  return name === ME.username ? getMockAccountDetails().email : EXISTING_EMAILS[0]
}

function normalized(text: unknown): string {
  return textOf(text).trim().toLowerCase()
}
