import {isDeepStrictEqual} from 'node:util'
import {collectGarbage, filled, inTurn} from './caches.mjs'
import {feedPage} from './data.mjs'
import {ForYouDetailed} from './documents.mjs'
import {note} from './table.mjs'

/** Stops when a cache reads back something else than was written. */
export function checkCaches(adapters) {
  const {variables, data} = feedPage(3)
  for (const adapter of adapters) {
    const cache = adapter.create()
    cache.write(ForYouDetailed, variables, feedPage(3).data)
    const {__typename: _, ...answer} = cache.read(ForYouDetailed, variables)
    if (!isDeepStrictEqual(plain(answer.forYou), plain(data.forYou)))
      throw new Error(`${adapter.name}: what is read differs from what was written`)
  }
}

const plain = value => JSON.parse(JSON.stringify(value))

/** Writes new pages into caches that hold so many elements already, and reads them twice. */
export function measurePages(adapters, {held, rounds, roundsPerCache}) {
  const label = `${held.toLocaleString('en')} held`
  const caches = new Map()
  for (let round = 0; round < rounds; round++) {
    if (round % roundsPerCache === 0) caches.clear()
    const next = Math.ceil(held / 24) + (round % roundsPerCache)
    for (const adapter of inTurn(adapters, round)) {
      if (!caches.has(adapter)) {
        caches.set(adapter, filled(adapter, held))
        collectGarbage()
      }
      const {write, firstRead, secondRead} = timePage(caches.get(adapter), feedPage(next))
      note(`(a) write 24 tiles, ${label}`, adapter, write)
      note(
        `(a+b) answer to caller, ${label}`,
        adapter,
        adapter.writeReturnsResult ? write : write + firstRead,
      )
      note(`(b) read them first time, ${label}`, adapter, firstRead)
      note(`(b) read them again, ${label}`, adapter, secondRead)
    }
  }
}

function timePage(cache, {variables, data}) {
  const start = performance.now()
  cache.write(ForYouDetailed, variables, data)
  const written = performance.now()
  cache.read(ForYouDetailed, variables)
  const read = performance.now()
  cache.read(ForYouDetailed, variables)
  const readAgain = performance.now()
  return {write: written - start, firstRead: read - written, secondRead: readAgain - read}
}
