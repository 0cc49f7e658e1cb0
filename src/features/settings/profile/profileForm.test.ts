import type {EditableProfile} from '@/data/repositories/records/account'
import {isSameProfile, toProfile, validateProfile} from './profileForm'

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
    expect(validateProfile({...profile, websiteUrl})).toEqual({})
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
  expect(validateProfile({...profile, websiteUrl})).toEqual({websiteUrl: 'errors.invalidUrl'})
})

it.each<[Partial<EditableProfile>, string[]]>([
  [{username: '  '}, ['username']],
  [{username: 'x'.repeat(100)}, []],
  [{fullName: 'x'.repeat(101)}, ['fullName']],
  [{bio: ` ${'x'.repeat(240)} `}, []],
  [{bio: 'x'.repeat(241)}, ['bio']],
  [{socialLinks: {...noLinks, qq: 'x'.repeat(101)}}, ['socialLinks']],
])('measures %o', (change, wrongFields) => {
  expect(Object.keys(validateProfile({...profile, ...change}))).toEqual(wrongFields)
})

it('allows two networks, and says so once all else is right', () => {
  const socialLinks = {...noLinks, qq: '1', dovi: '2', spotify: '3'}
  const tooMany = {socialLinks: 'errors.maxTwoSocials'}

  expect(validateProfile({...profile, socialLinks})).toEqual(tooMany)
  expect(validateProfile({...profile, socialLinks: {...socialLinks, qq: ' '}})).toEqual({})
  expect(Object.keys(validateProfile({...profile, socialLinks, fullName: ''}))).toEqual([
    'fullName',
  ])
})

it('saves without the blanks around, which still count as a change', () => {
  const typed = {...profile, bio: 'Hello ', socialLinks: {...noLinks, qq: ' 1 '}}
  expect(toProfile(typed)).toEqual({...profile, bio: 'Hello', socialLinks: {...noLinks, qq: '1'}})
  expect(isSameProfile({...profile, bio: 'Hello'}, typed)).toBe(false)
  expect(isSameProfile(typed, {...typed})).toBe(true)
})
