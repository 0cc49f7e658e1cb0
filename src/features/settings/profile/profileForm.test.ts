import type {EditableProfile} from '@/data/repositories/records/account'
import {isSameProfile, toProfile, validate} from './profileForm'

const noLinks = {
  instagram: '',
  twitter: '',
  tikTok: '',
  spotify: '',
  wechat: '',
  facebook: '',
  telegram: '',
  qq: '',
  dovi: '',
}
const profile: EditableProfile = {
  username: 'ada',
  fullName: 'Ada',
  bio: '',
  websiteUrl: '',
  socialLinks: noLinks,
}

it.each(['', ' example.co ', 'HTTPS://Example.COM/a?b#c', 'a-b.example.org?x'])(
  'takes the website "%s"',
  websiteUrl => {
    expect(validate({...profile, websiteUrl})).toEqual({valid: true})
  },
)

it.each([
  'example',
  'ftp://example.com',
  'example.com:80',
  'exa mple.com',
  'example.c0m',
  '-a.com',
  'javascript:alert(1).com',
])('refuses the website "%s"', websiteUrl => {
  expect(validate({...profile, websiteUrl})).toEqual({valid: false})
})

it.each<[Partial<EditableProfile>, boolean]>([
  [{username: '  '}, false],
  [{username: 'x'.repeat(100)}, true],
  [{fullName: 'x'.repeat(101)}, false],
  [{bio: ` ${'x'.repeat(240)} `}, true],
  [{bio: 'x'.repeat(241)}, false],
  [{socialLinks: {...noLinks, qq: 'x'.repeat(101)}}, false],
])('measures %o', (change, valid) => {
  expect(validate({...profile, ...change}).valid).toBe(valid)
})

it('allows two networks, and says so once all else is right', () => {
  const socialLinks = {...noLinks, qq: '1', dovi: '2', spotify: '3'}
  const error = {valid: false, socialError: 'errors.maxTwoSocials'}

  expect(validate({...profile, socialLinks})).toEqual(error)
  expect(validate({...profile, socialLinks: {...socialLinks, qq: ' '}})).toEqual({valid: true})
  expect(validate({...profile, socialLinks, fullName: ''})).toEqual({valid: false})
})

it('saves without the blanks around, which still count as a change', () => {
  const typed = {...profile, bio: 'Hello ', socialLinks: {...noLinks, qq: ' 1 '}}
  expect(toProfile(typed)).toEqual({...profile, bio: 'Hello', socialLinks: {...noLinks, qq: '1'}})
  expect(isSameProfile({...profile, bio: 'Hello'}, typed)).toBe(false)
  expect(isSameProfile(typed, {...typed})).toBe(true)
})
