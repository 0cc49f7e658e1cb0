import {defaultAvatarHue} from './defaultAvatar'

it.each([
  {seed: 'abc', hue: 251},
  {seed: 'a', hue: 340},
  {seed: '', hue: 330},
  {seed: undefined, hue: 330},
])('gives the seed $seed the hue $hue', ({seed, hue}) => {
  expect(defaultAvatarHue(seed)).toBe(hue)
})
