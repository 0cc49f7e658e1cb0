import {getSocialLinks, normalizeUrl, socialTarget} from './socialLinks'

it('lists the networks in their order, by name or by link', () => {
  const links = {instagram: 'ada', wechat: 'ada_w', qq: ' ', tikTok: '', tiktokUrl: 'https://t/@a'}

  expect(getSocialLinks(links)).toEqual(['tiktok', 'wechat', 'qq', 'instagram'])
  expect(getSocialLinks(undefined)).toEqual([])
})

it.each([
  ['a name', {tikTok: 'ada'}, 'tiktok', 'https://www.tiktok.com/@ada'],
  ['a name with its sign', {instagram: ' @ada '}, 'instagram', 'https://www.instagram.com/ada'],
  ['a name with a dot', {instagram: 'jane.doe'}, 'instagram', 'https://www.instagram.com/jane.doe'],
  ['a page without its scheme', {twitter: 'x.com/ada'}, 'twitter', 'https://x.com/ada'],
  ["the network's own host", {facebook: 'Facebook.com'}, 'facebook', 'https://Facebook.com'],
  ['a full link', {twitter: 'ada', twitterUrl: 'HTTPS://X.com/a'}, 'twitter', 'HTTPS://X.com/a'],
  ['a blank link', {twitter: 'ada', twitterUrl: ' '}, 'twitter', 'https://x.com/ada'],
] as const)('opens %s', (_name, links, key, address) => {
  expect(socialTarget(links, key)).toEqual({address})
})

it('has names to copy where a network has no pages', () => {
  expect(socialTarget({wechat: ' ada_w '}, 'wechat')).toEqual({name: 'ada_w'})
  expect(socialTarget({qq: '  '}, 'qq')).toBeNull()
})

it.each([
  ['ada.example/shop', 'https://ada.example/shop'],
  [' HTTP://ada.example ', 'HTTP://ada.example'],
  ['my site', 'my site'],
  ['ada.example:80', 'ada.example:80'],
  ['  ', ''],
])('makes of the web site "%s" the address "%s"', (text, address) => {
  expect(normalizeUrl(text)).toBe(address)
})
