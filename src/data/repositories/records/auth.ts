import type {TextKey} from '@/i18n/texts'

export type AuthStepResult = {
  ok: boolean
  /** The form field that shows the message. */
  field?: 'password' | 'username'
  messageKey?: TextKey
}

export type EmailPathResult = {
  /** The service accepts the address. */
  isValid: boolean
  /** An account with this address exists. */
  isReturningUser: boolean
}

export type SignupForm = {
  email: string
  password: string
  fullName: string
  age: string | number | null
  gender: string | null
  username: string
}

export type LoginCredentials = {
  /** An e-mail address or a user name. */
  identifier: string
  password: string
}

export type UsernameStatus = 'invalid' | 'available' | 'unavailable'

export type Gender = 'Woman' | 'Man' | 'NonBinary' | 'PreferNotToSay'

export type OnboardingTopicCategory = {
  id: string
  name: string
  clusters: {id: string; name: string}[]
}

export type PhoneCodeResult = {
  ok: boolean
  messageKey?: TextKey
  /** The mock backend shows the code that a message would bring. */
  simulatedCode?: string
}
