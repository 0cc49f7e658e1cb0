import {accountForm, toAccountDetails, validateAccount} from './accountForm'

const stored = {
  email: 'ada@example.com',
  phoneNumber: null,
  birthday: '1984-03-05',
  countryCode: null,
}
const form = accountForm(stored)

it('shows a birthday as people write it and sends it as the service does', () => {
  expect(form.birthday).toBe('03 / 05 / 1984')
  expect(toAccountDetails({...form, email: ' b@c.d '})).toEqual({
    email: 'b@c.d',
    birthday: '1984-03-05',
    countryCode: null,
  })
})

it.each([
  [[], {email: ' a@b.c '}],
  [[], {email: 'a@b..c'}],
  [['email'], {email: 'a@b'}],
  [['email'], {email: 'a@.c'}],
  [['email'], {email: 'a@@b.c'}],
  [['email'], {email: 'a b@c.d'}],
  [['birthday'], {birthday: ''}],
  [['birthday'], {birthday: '12 / 31 / 1919'}],
  [[], {birthday: '01 / 01 / 1920'}],
  [['birthday'], {birthday: '05 / 18 / 2026'}],
])('finds errors in %j, with %o', (wrongFields, change) => {
  const now = new Date(2026, 4, 17, 12)
  const errors = validateAccount({...form, ...change}, new Date(1920, 0, 1), now)
  expect(Object.keys(errors)).toEqual(wrongFields)
})
