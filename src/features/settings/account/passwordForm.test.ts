import {type PasswordForm, validatePasswords} from './passwordForm'

const form: PasswordForm = {currentPassword: ' ', newPassword: 'new', confirmPassword: 'new'}
const long = 'x'.repeat(101)

it.each<[Partial<PasswordForm>, Partial<PasswordForm>]>([
  [{}, {}],
  [{confirmPassword: 'New'}, {confirmPassword: 'errors.passwordsDoNotMatch'}],
  [
    {currentPassword: '', confirmPassword: 'other'},
    {currentPassword: 'errors.currentPasswordRequired'},
  ],
  [{newPassword: long, confirmPassword: long.slice(1)}, {newPassword: 'errors.pleaseTryAgain'}],
])('finds in %o the errors %o', (change, errors) => {
  expect(validatePasswords({...form, ...change})).toEqual(errors)
})
