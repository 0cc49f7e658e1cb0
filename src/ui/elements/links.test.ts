import {
  getDomainFontSize,
  getHostFromUrl,
  getLinkFallbackDomain,
  getLinkLabel,
  hasLinkFooter,
  isLinkElement,
} from './links'

const aLink = (url: string, articleTitle?: string) => ({link: {url, articleTitle}})
const anAddress = (body: string) => ({text: {kind: 'url' as const, body}})

it.each([
  ['https://www.kiln.example:8080/ash', 'kiln.example'],
  ['www.www.kiln.example', 'www.kiln.example'],
  ['  kiln.example/ash ', 'kiln.example'],
  ['https://', null],
  ['not an address', null],
  ['', null],
])('finds the host of %p', (address, host) => {
  expect(getHostFromUrl(address)).toBe(host)
})

it.each([
  ['a site with a picture', aLink('https://kiln.example'), {footer: true, domain: null}],
  [
    'a bare web address',
    anAddress('HTTPS://www.kiln.example/a'),
    {footer: false, domain: 'kiln.example'},
  ],
  ['an address without a scheme', anAddress('kiln.example/a'), {footer: true, domain: null}],
  ['another scheme', anAddress('intent://kiln.example'), {footer: true, domain: null}],
  ['a post', aLink('https://x.com/kiln/1'), {footer: false, domain: null}],
  [
    'a post on the old domain',
    anAddress('https://mobile.twitter.com/kiln'),
    {footer: false, domain: null},
  ],
  [
    'a host that only ends alike',
    anAddress('https://netflix.com/a'),
    {footer: false, domain: 'netflix.com'},
  ],
  [
    'a page about posts',
    aLink('https://kiln.example/?about=twitter.com'),
    {footer: true, domain: null},
  ],
  [
    'a note',
    {text: {kind: 'note' as const, body: 'https://kiln.example'}},
    {footer: false, domain: null},
  ],
])('%s', (_, element, {footer, domain}) => {
  expect(hasLinkFooter(element)).toBe(footer)
  expect(getLinkFallbackDomain(element)).toBe(domain)
})

it('is a link for every host but that of the posts', () => {
  expect(isLinkElement(aLink('https://x.com.kiln.example'))).toBe(true)
  expect(isLinkElement(aLink('https://x.com'))).toBe(false)
})

it.each([
  [aLink('https://kiln.example/ash', ' Ash '), 'Ash'],
  [aLink('https://kiln.example/ash', ' '), 'kiln.example'],
  [anAddress(' : '), ':'],
  [{}, 'Link'],
])('labels %j', (element, label) => {
  expect(getLinkLabel(element)).toBe(label)
})

it('spells short domains large and fits long ones in', () => {
  expect(getDomainFontSize('kiln.exampl', 180)).toBeCloseTo(18)
  expect(getDomainFontSize('a.test', 180)).toBeCloseTo(28.8)
})
