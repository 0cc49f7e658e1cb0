import {isRecord} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import type {OnboardingForm} from './form'

/** The answers as the service has taken them, which may be older than those in the form. */
type ConfirmedAnswers = Partial<
  Pick<OnboardingForm, 'email' | 'fullName' | 'age' | 'gender' | 'username'> & {
    /** The account's own address, while `email` may be another one that the service let pass. */
    registeredEmail: string
  }
>

const CONFIRMED = 'confirmed'
const storage = getStorage('vellix-onboarding-draft')

export const confirmedAnswers = {
  add(answers: ConfirmedAnswers) {
    writeJson(storage, CONFIRMED, {...read(), ...answers})
  },
  get email() {
    return read().email ?? ''
  },
  includes(answers: ConfirmedAnswers) {
    const confirmed = read()
    const fields = Object.keys(answers) as (keyof ConfirmedAnswers)[]
    return fields.every(field => confirmed[field] === answers[field])
  },
  clear() {
    storage.remove(CONFIRMED)
  },
}

function read(): ConfirmedAnswers {
  const stored = readJson(storage, CONFIRMED)
  return isRecord(stored) ? stored : {}
}
