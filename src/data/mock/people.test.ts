import {signupSession} from '@/data/repositories/session/signupSession'
import {startMockAccount, updateMockProfile} from './account'

function namesAfterRestart() {
  let people: typeof import('./people') | undefined
  jest.isolateModules(() => {
    people = require('./people')
  })
  return [people?.ME.username, people?.ME.fullName]
}

it('still knows the name given at a sign-up that a restart broke off', () => {
  signupSession.set('u-me')
  startMockAccount()
  expect(namesAfterRestart()).toEqual(['wren', 'Wren'])

  updateMockProfile({username: 'ana', fullName: 'Ana'})
  expect(namesAfterRestart()).toEqual(['ana', 'Ana'])

  signupSession.clear()
  expect(namesAfterRestart()).toEqual(['wren', 'Wren'])
})
