import {toWebAddress} from './webAddress'

it.each([
  [' tavik.example ', 'https://tavik.example'],
  ['HTTPS://Shop.Tavik.example/a/b?c=d#e', 'HTTPS://Shop.Tavik.example/a/b?c=d#e'],
  ['tavik.example?q=1', null],
  ['localhost', null],
  ['tavik.e', null],
  ['10.0.0.1', null],
  ['tavik.example:8080', null],
  ['me@tavik.example', null],
  ['tavik.example/a b', null],
  ['javascript:alert(1)//.example', null],
])('takes %j as %j', (typed, address) => {
  expect(toWebAddress(typed)).toBe(address)
})
