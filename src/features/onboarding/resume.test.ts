import {signupSession} from '@/data/repositories/session/signupSession'
import {resolveInitialRoute, resolveOnboardingEntryRoute} from './resume'
import {confirmedAnswers} from './state/confirmedAnswers'
import {useOnboardingStore} from './state/onboardingStore'

beforeEach(() => useOnboardingStore.getState().resetAllOnboardingState())

const nobody = {username: '', fullName: '', age: '', gender: null}
const complete = {username: 'nia', fullName: 'Nia', age: '30', gender: 'Woman'} as const

it.each([
  {lastRoute: null, facts: nobody, entry: 'PhoneNumber'},
  {lastRoute: 'FullName', facts: {...nobody, fullName: 'Nia'}, entry: 'FullName'},
  {lastRoute: 'Age', facts: nobody, entry: 'Age'},
  {lastRoute: 'Age', facts: {...nobody, age: '30'}, entry: 'Gender'},
  {lastRoute: 'Gender', facts: {...complete, username: ''}, entry: 'Username'},
  {lastRoute: 'OnboardingInterests', facts: complete, entry: 'OnboardingInterests'},
  {lastRoute: null, facts: {...nobody, username: 'nia'}, entry: 'Age'},
  {lastRoute: null, facts: {...nobody, age: '30'}, entry: 'FullName'},
])('goes on at $entry after $lastRoute with $facts', ({lastRoute, facts, entry}) => {
  expect(resolveOnboardingEntryRoute(facts, lastRoute)).toBe(entry)
})

it('asks again for what was typed but never reached the service', () => {
  expect(resolveInitialRoute()).toBe('GetStarted')

  signupSession.set('u-nia')
  signupSession.setLastRoute('Username')
  useOnboardingStore.setState(complete)
  confirmedAnswers.add({age: '30', gender: 'Woman'})
  expect(resolveInitialRoute()).toBe('Username')

  confirmedAnswers.add({registeredEmail: '', fullName: 'Nia', username: 'nia'})
  expect(resolveInitialRoute()).toBe('OnboardingInterests')

  useOnboardingStore.setState({fullName: 'Nia Lark'})
  expect(resolveInitialRoute()).toBe('Username')

  useOnboardingStore.getState().setAge('31')
  expect(resolveInitialRoute()).toBe('Age')
})

it('does without what the phone has lost, except for the name, which only the last step sends', () => {
  signupSession.set('u-nia')
  signupSession.setLastRoute('Gender')
  useOnboardingStore.setState({...complete, fullName: ''})
  confirmedAnswers.add({age: '30'})
  expect(resolveInitialRoute()).toBe('FullName')
})

it('forgets what was typed at the login for the address that the sign-up goes on with', () => {
  signupSession.set('u-nia')
  confirmedAnswers.add({email: 'nia@example.com'})
  useOnboardingStore.getState().setEmail('somebody.else')
  resolveInitialRoute()
  expect(useOnboardingStore.getState().email).toBe('nia@example.com')
})
