import {refusal, service} from '../testing/service'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '../session/sessionStore'
import {signupSession} from '../session/signupSession'
import {aUser} from '../testing/aUser'
import {ApiAuthRepository} from './ApiAuthRepository'

const auth = new ApiAuthRepository()
const tokens = {accessToken: 'access', refreshToken: 'refresh'}
const success = {success: true}
const countOf = (name: string) => service.sent().filter(sent => sent === name).length

beforeEach(() => {
  service.reset()
  useSessionStore.getState().signOut()
  service.answers({
    Register: {auth: {register: tokens}},
    GetMyProfile: {me: {id: 'u-new', username: 'new', email: 'new@mail.test'}},
    ChangePassword: {auth: {changePassword: success}},
  })
})

describe('registering', () => {
  it('happens once, however often the user comes back', async () => {
    expect(await auth.createIncompleteSignupSession(' new@mail.test', 'first one')).toEqual({
      ok: true,
    })
    expect(await auth.createIncompleteSignupSession('new@mail.test', 'first one')).toEqual({
      ok: true,
    })

    expect(service.inputOf('Register')).toEqual({email: 'new@mail.test', password: 'first one'})
    expect(service.sent()).toEqual(['Register', 'GetMyProfile'])
    expect(tokenStore.get()).toEqual(tokens)
    expect(signupSession.get()).toBe('u-new')
  })

  it('repeats only the profile read when that failed, and keeps the password typed last', async () => {
    service.answers({GetMyProfile: refusal({code: 'INTERNAL'})})
    expect(await auth.createIncompleteSignupSession('new@mail.test', 'first one')).toEqual({
      ok: false,
      field: 'password',
      messageKey: 'onboarding.signupFailed',
    })
    expect(signupSession.get()).toBeNull()

    service.answers({GetMyProfile: {me: {id: 'u-new', username: 'new'}}})
    expect(await auth.createIncompleteSignupSession('new@mail.test', 'second one')).toEqual({
      ok: true,
    })
    expect(countOf('Register')).toBe(1)
    expect(service.inputOf('ChangePassword')).toEqual({
      userId: 'u-new',
      password: 'first one',
      newPassword: 'second one',
    })
    expect(signupSession.get()).toBe('u-new')
  })

  it('takes nobody for a returning user who looks at the address once more', async () => {
    service.answers({IsValidEmail: {isValidEmail: true}, IsEmailTaken: {isEmailTaken: true}})
    for (const operation of ['GetMyProfile', 'ChangePassword']) {
      service.answers({[operation]: refusal({code: 'INTERNAL'})})
      const signup = await auth.createIncompleteSignupSession('new@mail.test', operation)
      expect(signup).toMatchObject({ok: false})
      expect(await auth.resolveEmailPath('new@mail.test')).toMatchObject({isReturningUser: false})
      service.answers({GetMyProfile: {me: {id: 'u-new'}}})
    }
  })

  it('gives way to an old account that was signed in to meanwhile', async () => {
    const others = {accessToken: 'ben', refreshToken: 'refresh-ben'}
    const signInAsBen = () => {
      tokenStore.set(others)
      useSessionStore.getState().signIn(aUser('ben'))
    }
    service.answers({
      Register: () => {
        signInAsBen()
        return {auth: {register: tokens}}
      },
    })
    expect(await auth.createIncompleteSignupSession('new@mail.test', 'first one')).toMatchObject({
      ok: false,
    })
    expect(tokenStore.get()).toEqual(others)
    expect(signupSession.get()).toBeNull()
  })

  it('starts afresh for the next person on the phone', async () => {
    service.answers({GetMyProfile: refusal({code: 'INTERNAL'})})
    await auth.createIncompleteSignupSession('new@mail.test', 'first one')
    useSessionStore.getState().signOut()

    await auth.createIncompleteSignupSession('other@mail.test', 'another one')
    expect(service.inputOf('Register')).toMatchObject({email: 'other@mail.test'})
  })

  it('takes another password also from those who come back from the interests', async () => {
    service.answers({
      UpdateProfile: {user: {updateProfile: success}},
      Onboard: {auth: {onboard: null}},
      Login: refusal({code: 'AUTHENTICATION'}),
    })
    const form = {email: '', password: '', fullName: 'New', age: 30, gender: null, username: 'new'}
    await auth.createIncompleteSignupSession('new@mail.test', 'first one')
    expect(await auth.submitSignup(form)).toEqual({ok: true})
    expect(await auth.createIncompleteSignupSession('new@mail.test', 'second one')).toEqual({
      ok: true,
    })
    expect(service.inputOf('ChangePassword')).toMatchObject({newPassword: 'second one'})
  })

  it('asks the service whether the password is still the one, after a restart', async () => {
    signupSession.set('u-restarted')
    tokenStore.set(tokens)
    service.answers({Login: refusal({code: 'AUTHENTICATION'})})
    expect(await auth.createIncompleteSignupSession('new@mail.test', 'forgotten')).toEqual({
      ok: false,
      field: 'password',
      messageKey: 'auth.loginFailed',
    })

    service.answers({Login: {auth: {login: tokens}}})
    expect(await auth.createIncompleteSignupSession('new@mail.test', 'right one')).toEqual({
      ok: true,
    })
    expect(countOf('Register')).toBe(0)
  })
})

it('finishes the sign-up for the pending account only', async () => {
  const form = {
    email: 'changed@mail.test',
    password: '',
    fullName: ' New Person ',
    age: 30,
    gender: null,
    username: ' new ',
  }
  expect(await auth.submitSignup(form)).toMatchObject({messageKey: 'common.pleaseTryAgain'})
  expect(service.sent()).toEqual([])

  signupSession.set('u-new')
  service.answers({
    UpdateProfile: {user: {updateProfile: success}},
    Onboard: {auth: {onboard: null}},
  })
  expect(await auth.submitSignup(form)).toEqual({ok: true})
  expect(service.inputOf('UpdateProfile')).toMatchObject({email: 'changed@mail.test'})
  expect(service.inputOf('Onboard')).toEqual({userId: 'u-new', username: 'new'})

  await auth.submitSignup({...form, email: ''})
  expect(service.inputOf('UpdateProfile')).toEqual({userId: 'u-new', fullName: 'New Person'})

  service.answers({
    Onboard: refusal({code: 'CONFLICT'}),
    GetMyProfile: {me: {id: 'u-new', username: 'member-7'}},
  })
  expect(await auth.submitSignup(form)).toMatchObject({
    ok: false,
    messageKey: 'onboarding.signupFailed',
  })
})

it('calls no user name taken that is the own one already, as the answer got lost', async () => {
  signupSession.set('u-new')
  service.answers({
    UpdateProfile: {user: {updateProfile: success}},
    Onboard: refusal({code: 'ALREADY_EXISTS'}),
    GetUsernameStatus: {username: {isValid: true, isOffensive: false, isAvailable: false}},
  })
  const form = {email: '', password: '', fullName: 'New Person', age: 30, gender: null}
  expect(await auth.submitSignup({...form, username: 'new '})).toEqual({ok: true})
  expect(await auth.getUsernameStatus('new')).toBe('available')
  expect(await auth.getUsernameStatus('other')).toBe('unavailable')
})

it.each([
  [{code: 'UNAUTHENTICATED', detail: 'ACCOUNT_SUSPENDED'}, 'auth.accountSuspended'],
  [{code: 'AUTHENTICATION'}, 'auth.loginFailed'],
  [{code: 'BAD_USER_INPUT'}, 'auth.unableToSignIn'],
])('explains a login refused with %j by %s', async (extensions, messageKey) => {
  service.answers({Login: refusal(extensions)})
  const credentials = {identifier: 'ines', password: 'secret'}
  expect(await auth.login(credentials)).toEqual({ok: false, messageKey})
})

it('lets a slow login sign nobody in who has signed in as somebody else since', async () => {
  const others = {accessToken: 'ben', refreshToken: 'refresh-ben'}
  service.answers({
    Login() {
      tokenStore.set(others)
      return {auth: {login: tokens}}
    },
  })
  const credentials = {identifier: 'ines', password: 'secret'}
  expect(await auth.login(credentials)).toMatchObject({ok: false})
  expect(tokenStore.get()).toEqual(others)
})
