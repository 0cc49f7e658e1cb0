import {parseDeepLink} from './deepLinks'

it.each([
  ['tavik://', {segments: [], query: {}}],
  ['TAVIK://Users//Ada%20L/', {segments: ['Users', 'Ada L'], query: {}}],
  [
    'https://tavik.example/e/7?q=a+b%2Bc&flag#top',
    {segments: ['e', '7'], query: {q: 'a b+c', flag: ''}},
  ],
  ['tavik://x?a=1&a=2=3?b=4', {segments: ['x'], query: {a: '2'}}],
  ['https://tavik.example', {segments: [], query: {}}],
  ['https://elsewhere.example/e/7', null],
  ['https://tavik.example.evil.com/e/7', null],
  ['https://tavik.example@evil.com/e/7', null],
  ['tavik://%E0%A4%A', null],
])('reads %s', (link, parsed) => {
  expect(parseDeepLink(link)).toEqual(parsed)
})
