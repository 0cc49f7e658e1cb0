import {originOf, replacePrefix, rewriteDeep} from './addresses'

const OLD = 'https://media.example'
const NEW = 'https://spare.example'

it.each([
  [`${OLD}/a.jpg?w=3`, `${NEW}/a.jpg?w=3`],
  [`${OLD}?x`, `${NEW}?x`],
  [OLD, NEW],
  [`${OLD}.attacker.example/a.jpg`, `${OLD}.attacker.example/a.jpg`],
  [`${OLD}:8080/a.jpg`, `${OLD}:8080/a.jpg`],
  [`see ${OLD}/a.jpg`, `see ${OLD}/a.jpg`],
])('moves %s to %s', (url, moved) => {
  expect(replacePrefix(url, OLD, NEW)).toBe(moved)
})

it('copies only what holds an address to move', () => {
  const born = new Date()
  const data = {list: [{url: `${OLD}/1`}, {url: 'x'}], rest: {born, name: 'Ann'}, none: null}
  const moved = rewriteDeep(data, OLD, NEW)

  expect(moved.list).toEqual([{url: `${NEW}/1`}, {url: 'x'}])
  expect(moved.list[1]).toBe(data.list[1])
  expect(moved.rest).toBe(data.rest)
  expect(rewriteDeep(moved, OLD, NEW)).toBe(moved)
})

it.each([
  ['HTTPS://Api.example:8443/graphql', 'HTTPS://Api.example:8443'],
  ['http://api.example?x=1', 'http://api.example'],
  ['api.example/graphql', 'api.example/graphql'],
])('finds the origin of %s', (url, origin) => {
  expect(originOf(url)).toBe(origin)
})
