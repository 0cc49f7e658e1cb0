import {getStorage, readJson, writeJson} from '@/platform/storage'
import type {OnboardingForm} from './form'

/** The answers as the service has taken them, which may be older than those in the form. */
type ConfirmedAnswers = Partial<
  Pick<OnboardingForm, 'email' | 'fullName' | 'age' | 'gender' | 'username'>
>

const CONFIRMED = 'confirmed'
const storage = getStorage('vellix-onboarding-draft')

export const confirmedAnswers = {
  add(answers: ConfirmedAnswers) {
    writeJson(storage, CONFIRMED, {...read(), ...answers})
  },
  includes<Field extends keyof ConfirmedAnswers>(field: Field, answer: OnboardingForm[Field]) {
    return read()[field] === answer
  },
  clear() {
    storage.remove(CONFIRMED)
  },
}

function read(): ConfirmedAnswers {
  const stored = readJson(storage, CONFIRMED)
  return typeof stored === 'object' && stored !== null ? stored : {}
}
