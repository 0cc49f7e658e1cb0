import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {KeyboardProvider} from 'react-native-keyboard-controller'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {ApiError} from '@/data/client/apiError'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {MockFeedRepository} from '@/data/mock/repositories/MockFeedRepository'
import {repositories} from '@/data/repositories/repositories'
import {endExpiredSession} from '@/data/repositories/session/sessionExpiry'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {signupSession} from '@/data/repositories/session/signupSession'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {navigate, navigationRef} from '@/platform/pages/navigation'
import type {RouteName} from '@/platform/pages/routes'
import {AppAlertHost, useToastStore} from '@/ui/feedback'
import {OnboardingNavigator} from './OnboardingNavigator'
import {confirmedAnswers} from './state/confirmedAnswers'
import type {OnboardingForm} from './state/form'
import {useOnboardingStore} from './state/onboardingStore'

const Root = createNativeStackNavigator()
const {auth} = repositories
const offline = new ApiError('Network request failed', 'network')
const unauthenticated = new ApiError('Unauthenticated', 'unauthenticated', 401)

// The steps follow timers and frames of their own, as in life.
beforeEach(() => Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false}))
beforeEach(() => i18n.changeLanguage('en'))
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
  act(() => useSessionStore.getState().signOut())
})

function open() {
  render(
    <SafeAreaProvider>
      <KeyboardProvider>
        <NavigationContainer ref={navigationRef}>
          <Root.Navigator screenOptions={{headerShown: false}}>
            <Root.Screen name="Onboarding" component={OnboardingNavigator} />
          </Root.Navigator>
        </NavigationContainer>
        <AppAlertHost />
      </KeyboardProvider>
    </SafeAreaProvider>,
  )
}

/** The account exists, and the app starts again. */
function resumeAt(route: RouteName, answers: Partial<OnboardingForm> = {}) {
  signupSession.set('u-nia')
  signupSession.setLastRoute(route)
  useOnboardingStore.setState({fullName: 'Nia', ...answers})
  confirmedAnswers.add(answers)
  open()
}

const currentRoute = () => navigationRef.getCurrentRoute()?.name
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), {target: {value: text}})
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', {name})
  await waitFor(() => expect(button.matches(':disabled')).toBe(false))
  fireEvent.click(button)
}

async function openEmailStep() {
  open()
  act(() => navigate('Email'))
  await screen.findByRole('button', {name: 'Continue'})
}

describe('the e-mail step', () => {
  it('says so when an address cannot be checked, until the next edit', async () => {
    jest.spyOn(auth, 'resolveEmailPath').mockRejectedValue(offline)
    await openEmailStep()
    type('Email address', 'nia@example.com')
    await press('Continue')
    expect(await screen.findByText('Please try again.')).toBeTruthy()

    type('Email address', 'nia@example.org')
    expect(await screen.findByText('Enter your email address to continue')).toBeTruthy()
  })

  it('forgets what went wrong once the address has passed', async () => {
    jest.spyOn(auth, 'resolveEmailPath').mockRejectedValueOnce(offline)
    await openEmailStep()
    type('Email address', 'nia@example.com')
    await press('Continue')
    await screen.findByText('Please try again.')
    await press('Continue')
    await waitFor(() => expect(currentRoute()).toBe('Password'))
    expect(screen.queryByText('Please try again.')).toBeNull()
  })

  it('does not take the own new account for a stranger of the same address', async () => {
    jest.spyOn(auth, 'resolveEmailPath').mockResolvedValue({isValid: true, isReturningUser: true})
    await openEmailStep()
    type('Email address', 'nia@example.com')
    signupSession.set('u-nia')
    confirmedAnswers.add({registeredEmail: 'nia@example.com'})
    await press('Continue')
    await waitFor(() => expect(currentRoute()).toBe('Password'))
  })
})

it('keeps all answers when a token could not be renewed for now', async () => {
  jest.spyOn(auth, 'saveOnboardingAge').mockRejectedValue(unauthenticated)
  resumeAt('Age')
  await screen.findByRole('button', {name: 'Continue'})
  type('Age', '30')
  await press('Continue')

  expect(await screen.findByText('Could not save your age. Please try again.')).toBeTruthy()
  expect(useOnboardingStore.getState()).toMatchObject({fullName: 'Nia', age: '30'})
})

describe('an account that the service no longer lets in', () => {
  it('leads back to the intro from the step that notices', async () => {
    jest.spyOn(auth, 'saveOnboardingAge').mockImplementation(async () => {
      endExpiredSession()
      throw unauthenticated
    })
    resumeAt('Age')
    tokenStore.set({accessToken: 'expired', refreshToken: null})
    await screen.findByRole('button', {name: 'Continue'})
    type('Age', '30')
    await press('Continue')

    await waitFor(() => expect(currentRoute()).toBe('GetStarted'))
    expect(tokenStore.get().accessToken).toBeNull()
    expect(useToastStore.getState().toast?.text).toMatch('session has expired')
    expect(useOnboardingStore.getState().age).toBe('')
  })

  it('leads back even from the password step, with the e-mail step beneath', async () => {
    await openEmailStep()
    act(() => navigate('Password'))
    await waitFor(() => expect(currentRoute()).toBe('Password'))
    signupSession.set('u-nia')
    act(endExpiredSession)
    await waitFor(() => expect(currentRoute()).toBe('GetStarted'))
  })
})

it('stays where the user went back to, when the answer of a later step comes late', async () => {
  let answer: (result: {ok: boolean}) => void = () => {}
  const late = new Promise<{ok: boolean}>(resolve => (answer = resolve))
  jest.spyOn(auth, 'createIncompleteSignupSession').mockReturnValue(late)
  await openEmailStep()
  act(() => navigate('Password'))
  await waitFor(() => expect(useOnboardingStore.getState().footerStep).toBe('password'))
  type('Password', 'a long secret')
  await press('Continue')
  await press('Back')
  await act(async () => answer({ok: true}))
  await waitFor(() => expect(currentRoute()).toBe('Email'))
  expect(useOnboardingStore.getState()).toMatchObject({step: 'email', isSubmitting: false})
})

it.each([
  ['Password', 'createIncompleteSignupSession', 'a long secret', 'another secret', 'PhoneNumber'],
  ['Age', 'saveOnboardingAge', 30, 31, 'Gender'],
  ['Username', 'submitSignup', 'nia', 'nia.lark', 'OnboardingInterests', 'Choose a username'],
] as const)('%s: sends what was typed while an earlier answer was on its way', async (...row) => {
  const [page, operation, first, second, next, label = page] = row
  const {promise, resolve} = Promise.withResolvers<never>()
  const taken = {ok: true} as never
  const send = jest.spyOn(auth, operation).mockResolvedValue(taken).mockReturnValueOnce(promise)
  await openEmailStep()
  act(() => navigate(page))
  await waitFor(() => expect(useOnboardingStore.getState().footerStep).toBe(page.toLowerCase()))
  type(label, `${first}`)
  await press('Continue')
  type(label, `${second}`)
  await act(async () => resolve(taken))

  await press('Continue')
  await waitFor(() => expect(currentRoute()).toBe(next))
  expect(JSON.stringify(send.mock.lastCall)).toContain(`${second}`)
})

it('leads back through a resumed sign-up, and out of it if the user says so', async () => {
  resumeAt('FullName')
  await press('Back')
  await waitFor(() => expect(currentRoute()).toBe('PhoneNumber'))
  await waitFor(() => expect(useOnboardingStore.getState().step).toBe('phoneNumber'))

  await press('Back')
  await press('Sign out')
  await waitFor(() => expect(currentRoute()).toBe('GetStarted'))
  expect(signupSession.get()).toBeNull()
})

it('leaves the keyboard closed where there is nothing to type', async () => {
  resumeAt('Username', {age: '30', gender: 'Woman'})
  await press('Back')
  await waitFor(() => expect(currentRoute()).toBe('Gender'))
  expect(await screen.findByLabelText('Age')).not.toBe(document.activeElement)
})

it('takes two quick taps on Continue for one', async () => {
  const save = jest.spyOn(auth, 'saveOnboardingAge')
  jest.spyOn(Date, 'now').mockReturnValue(Date.now())
  resumeAt('FullName', {age: '30'})
  await waitFor(() => expect(currentRoute()).toBe('FullName'))
  await press('Continue')
  await waitFor(() => expect(useOnboardingStore.getState().footerStep).toBe('age'))
  await press('Continue')
  expect(save).not.toHaveBeenCalled()
})

it('never takes the answer to one step for an answer to the next', async () => {
  const {subscribe, getState} = useOnboardingStore
  const canSkipAge = new Promise(resolve =>
    subscribe(() => getState().footerStep === 'age' && resolve(getState().canContinue)),
  )
  const showAtOnce = (show: FrameRequestCallback) =>
    Number(setTimeout(() => show(performance.now())))
  jest.spyOn(window, 'requestAnimationFrame').mockImplementation(showAtOnce)
  resumeAt('FullName')
  await waitFor(() => expect(currentRoute()).toBe('FullName'))
  await press('Continue')
  expect(await canSkipAge).toBe(false)
})

it('takes the user name only once, also from those who come back from the interests', async () => {
  const submit = jest.spyOn(auth, 'submitSignup').mockResolvedValue({ok: true})
  jest.spyOn(auth, 'getUsernameStatus').mockResolvedValue('unavailable')
  resumeAt('Username', {age: '30', gender: 'Woman'})
  await screen.findByRole('button', {name: 'Continue'})
  type('Choose a username', 'nia')
  await screen.findByText('nia is unavailable')
  await press('Continue')
  await waitFor(() => expect(currentRoute()).toBe('OnboardingInterests'))

  act(() => navigationRef.goBack())
  await press('Continue')
  await waitFor(() => expect(currentRoute()).toBe('OnboardingInterests'))
  expect(submit).toHaveBeenCalledTimes(1)
})

it.each(['030 years', '۳۰'])('sends the age %s as a whole number', async age => {
  const save = jest.spyOn(auth, 'saveOnboardingAge').mockResolvedValue(true)
  resumeAt('Age')
  await screen.findByRole('button', {name: 'Continue'})
  type('Age', age)
  await press('Continue')

  await waitFor(() => expect(currentRoute()).toBe('Gender'))
  expect(save).toHaveBeenCalledWith(30)
})

it('never calls a refused user name available', async () => {
  jest.spyOn(auth, 'getUsernameStatus').mockResolvedValue('available')
  const refusal = {ok: false, field: 'username', messageKey: 'onboarding.signupFailed'} as const
  jest.spyOn(auth, 'submitSignup').mockResolvedValue(refusal)
  resumeAt('Username', {age: '30', gender: 'Woman'})
  await screen.findByRole('button', {name: 'Continue'})

  type('Choose a username', 'nia')
  expect(await screen.findByText('nia is available')).toBeTruthy()
  await press('Continue')
  expect(await screen.findByText('Could not create your account. Please try again.')).toBeTruthy()
  type('Choose a username', 'niia')
  expect(await screen.findByText('niia is available')).toBeTruthy()
})

it('tells when another code is refused', async () => {
  jest.useFakeTimers()
  resumeAt('ConfirmPhoneNumber', {phoneNumber: '4155550123', phoneCountryCode: 'US'})
  jest
    .spyOn(auth, 'sendPhoneVerificationCode')
    .mockResolvedValue({ok: false, messageKey: 'onboarding.phone.errors.tooManyRequests'})
  for (let second = 0; second <= 60; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000))
  }
  await press('Try again')
  expect(await screen.findByText(/Too many verification attempts/)).toBeTruthy()
})

it('loads the topics once more on demand', async () => {
  const answers = {username: 'nia', age: '30', gender: 'Woman'} as const
  confirmedAnswers.add({registeredEmail: '', fullName: 'Nia'})
  jest
    .spyOn(auth, 'getOnboardingTopics')
    .mockRejectedValueOnce(offline)
    .mockResolvedValue([{id: 'art', name: 'Art', clusters: [{id: 'p', name: 'Painting'}]}])
  resumeAt('OnboardingInterests', answers)
  await press('Retry')
  await waitFor(() => expect(screen.queryByText(/Could not load topics/)).toBeNull())
})

const secondTry = {accessToken: 'second', refreshToken: 'refresh-second'}
it.each([
  ['no tokens', () => {}, {accessToken: null, refreshToken: null}],
  ['only those of a second try', () => tokenStore.set(secondTry), secondTry],
])('leaves %s when the user of a login cannot be read', async (_, tryAgain, left) => {
  jest.spyOn(auth, 'login').mockImplementation(async () => {
    tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
    return {ok: true}
  })
  jest.spyOn(MockFeedRepository.prototype, 'getMe').mockImplementation(async () => {
    tryAgain()
    throw offline
  })
  await openEmailStep()
  await press('Log In')
  await screen.findByRole('button', {name: 'Sign In'})
  type('Email or username', 'nia')
  type('Password', 'a long secret')
  await press('Sign In')

  expect(await screen.findByText('Please try again.')).toBeTruthy()
  expect(tokenStore.get()).toEqual(left)
  expect(useSessionStore.getState().status).toBe('signedOut')
})

it('sends owners of a verified profile to their desk', async () => {
  jest.spyOn(auth, 'login').mockResolvedValue({ok: true})
  jest
    .spyOn(MockFeedRepository.prototype, 'getMe')
    .mockResolvedValue(aUser('nia', {hasVerifiedProfile: true}))
  await openEmailStep()
  await press('Log In')
  await screen.findByRole('button', {name: 'Sign In'})
  type('Email or username', 'nia')
  type('Password', 'a long secret')
  await press('Sign In')

  await waitFor(() => expect(currentRoute()).toBe('OpenDesktop'))
  act(() => navigationRef.goBack())
  expect(currentRoute()).toBe('OpenDesktop')
  expect(useSessionStore.getState().status).toBe('signedOut')
})

it('goes on with an address that was typed at the login, with a blank behind it', async () => {
  await openEmailStep()
  await press('Log In')
  await waitFor(() => expect(currentRoute()).toBe('Login'))
  // Phones keep the blank, browsers do not.
  act(() => useOnboardingStore.getState().setEmail('nia@example.com '))
  act(() => navigationRef.goBack())
  await waitFor(() =>
    expect(useOnboardingStore.getState()).toMatchObject({step: 'email', canContinue: true}),
  )
})
