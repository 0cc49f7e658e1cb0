import {accountForm, isFormValid, toAccountDetails} from './accountForm'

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
  [true, {email: ' a@b.c '}],
  [true, {email: 'a@b..c'}],
  [false, {email: 'a@b'}],
  [false, {email: 'a@.c'}],
  [false, {email: 'a@@b.c'}],
  [false, {email: 'a b@c.d'}],
  [false, {birthday: ''}],
  [false, {birthday: '12 / 31 / 1919'}],
  [true, {birthday: '01 / 01 / 1920'}],
  [false, {birthday: '05 / 18 / 2026'}],
])('can be saved: %s, with %o', (isValid, change) => {
  const now = new Date(2026, 4, 17, 12)
  expect(isFormValid({...form, ...change}, new Date(1920, 0, 1), now)).toBe(isValid)
})
