import {getStorage} from '@/platform/storage'
import {EndpointPool} from './EndpointPool'

const URLS = ['https://a.example/', ' https://b.example', 'https://c.example', 'https://a.example']
const [A, B, C] = ['https://a.example', 'https://b.example', 'https://c.example'] as const

/** Each endpoint answers its probe after so many milliseconds, or never. */
function aPool(healthyAfter: Record<string, number> = {}) {
  const probed: string[] = []
  const pool = new EndpointPool({
    name: 'test',
    urls: URLS,
    storage: getStorage('endpoints'),
    async probe(url) {
      probed.push(url)
      const delay = healthyAfter[url]
      if (delay === undefined) throw new TypeError('unreachable')
      await new Promise(resolve => setTimeout(resolve, delay))
      return true
    },
  })
  return {pool, probed}
}

beforeEach(() => {
  jest.useFakeTimers()
  getStorage('endpoints').remove('endpoint.test')
})
afterEach(() => jest.useRealTimers())

it.each([
  ['stays with a current endpoint that answers quickly', {[A]: 250, [B]: 0}, A, [A]],
  ['asks all others together after a moment', {[A]: 900, [B]: 500, [C]: 100}, C, [A, B, C]],
  ['gives up on a probe that hangs', {[A]: 60_000, [C]: 2_900}, C, [A, B, C]],
  ['stays where it is when nobody answers', {}, undefined, [A, B, C]],
])('%s', async (_, healthyAfter, winner, expectedProbes) => {
  const {pool, probed} = aPool(healthyAfter)
  const race = pool.race()
  expect(pool.race()).toBe(race)
  await jest.advanceTimersByTimeAsync(4_000)

  expect(await race).toBe(winner)
  expect(pool.current).toBe(winner ?? A)
  expect(probed).toEqual(expectedProbes)
})

it('leaves an endpoint after three failures in a row, and remembers the next at the next start', async () => {
  const {pool} = aPool({[B]: 0})
  const heard = jest.fn()
  pool.subscribe(heard)
  const report = (...outcomes: boolean[]) =>
    outcomes.forEach(isGood => (isGood ? pool.reportSuccess(A) : pool.reportFailure(A)))

  report(false, false, true, false, false)
  await jest.advanceTimersByTimeAsync(1_000)
  expect(pool.current).toBe(A)

  report(false)
  expect(pool.order).toEqual([B, C, A])
  await jest.advanceTimersByTimeAsync(1_000)
  expect(heard.mock.calls).toEqual([[B]])
  expect(pool.order).toEqual([B, C, A])
  expect(aPool().pool.current).toBe(B)

  await jest.advanceTimersByTimeAsync(300_000)
  expect(pool.order).toEqual([B, A, C])
})
