import '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {signupSession} from '@/data/repositories/session/signupSession'
import {getStorage} from '@/platform/storage'
import {EMPTY_FORM, getCanContinueForStep, type OnboardingForm, parseEmailInput} from './form'
import {useOnboardingStore} from './onboardingStore'
import type {OnboardingStep} from './steps'

const storage = getStorage('vellix-onboarding-draft')
const store = useOnboardingStore.getState

beforeEach(() => store().resetAllOnboardingState())

it.each<[OnboardingStep, Partial<OnboardingForm>, boolean]>([
  ['email', {email: 'nia@mail.example.com'}, true],
  ['email', {email: 'nia@example'}, false],
  ['email', {email: 'nia@@example.com'}, false],
  ['password', {password: ' 1234567 '}, false],
  ['password', {password: '1234 678'}, true],
  ['age', {age: '12'}, false],
  ['age', {age: '13'}, true],
  ['age', {age: '120'}, true],
  ['age', {age: '121'}, false],
  ['age', {age: ''}, false],
  ['fullName', {fullName: '  '}, false],
  ['phoneNumber', {phoneNumber: '1234567', phoneCountryCode: 'US'}, true],
  ['phoneNumber', {phoneNumber: '1234567'}, false],
  ['phoneNumber', {phoneNumber: '123456', phoneCountryCode: 'US'}, false],
  ['phoneNumber', {phoneNumber: '1234567890123456', phoneCountryCode: 'US'}, false],
  ['confirmPhoneNumber', {verificationCode: '12345'}, false],
  ['confirmPhoneNumber', {verificationCode: ' 123456 '}, true],
])('judges the %s step with %j: %s', (step, answers, canContinue) => {
  expect(getCanContinueForStep(step, {...EMPTY_FORM, ...answers})).toBe(canContinue)
})

it('takes spaces out of an address and leaves the capitals before the "@"', () => {
  expect(parseEmailInput(' Nia.Lark @Example.COM')).toBe('Nia.Lark@example.com')
})

describe('the draft', () => {
  function startWith(draft: unknown) {
    storage.set('draft', typeof draft === 'string' ? draft : JSON.stringify(draft))
    let state = store()
    jest.isolateModules(() => {
      state = require('./onboardingStore').useOnboardingStore.getState()
    })
    return state
  }

  it('brings the answers back after a restart, but no password', () => {
    store().setEmail('nia@example.com')
    store().setPassword('a long secret')
    expect(storage.getString('draft')).not.toContain('secret')

    const stored = JSON.parse(storage.getString('draft') ?? '')
    expect(startWith({...stored, step: 'age', age: '30'})).toMatchObject({
      email: 'nia@example.com',
      password: '',
      step: 'age',
      canContinue: true,
    })
  })

  it.each(['no JSON', null, [], {step: 'nowhere', email: 7, other: 'x'}])(
    'starts anew from %j',
    draft => {
      expect(startWith(draft)).toMatchObject({step: 'email', email: '', canContinue: false})
    },
  )

  it('leaves nothing to the next person on the phone', () => {
    signupSession.set('u-nia')
    store().setEmail('nia@example.com')
    store().setPassword('a long secret')

    useSessionStore.getState().signOut()

    expect(store()).toMatchObject({email: '', password: ''})
    expect(storage.getString('draft') ?? '').not.toContain('nia')
    expect(signupSession.get()).toBeNull()
  })
})

it.each([
  {username: 'nia', byHand: false, kept: ''},
  {username: 'nia', byHand: true, kept: ''},
  {username: 'Nia', byHand: true, kept: 'Nia'},
  {username: 'moonlark', byHand: true, kept: 'moonlark'},
])('keeps "$kept" of "$username" when the name changes', ({username, byHand, kept}) => {
  store().setFullName('Nia Lark')
  store().setUsername(username)
  store().setHasEditedUsernameManually(byHand)

  store().setFullName('Mia Lark')
  expect(store().username).toBe(kept)
})

it('goes back past the code step when the phone was skipped', () => {
  store().setStep('fullName')
  expect(store().goToPreviousStep()).toBe('confirmPhoneNumber')

  store().setStep('fullName')
  store().setPhoneVerificationMode('skipped')
  expect(store().goToPreviousStep()).toBe('phoneNumber')

  store().setStep('email')
  expect(store().goToPreviousStep()).toBeNull()
})
