import {resolve} from 'node:path'
import {pathToFileURL} from 'node:url'
import {feedPage} from './data.mjs'
import {ForYouDetailed} from './documents.mjs'

// As a bundler does it: production, and no slow look-up of the real environment at each check.
process.env = {...process.env, NODE_ENV: 'production'}
globalThis.__DEV__ = false

const files = [
  './adapters/own.mjs',
  './adapters/graphcache.mjs',
  './adapters/apollo.mjs',
  './adapters/relay.mjs',
]

/** The app's cache, its peers, and those in the given files. */
export async function loadCaches(moreFiles) {
  const more = moreFiles.map(file => pathToFileURL(resolve(file)).href)
  const modules = []
  for (const file of [...files, ...more]) modules.push(await import(file))
  return modules.map(module => module.default)
}

/** A new cache that holds so many elements, in pages of 24. */
export function filled(adapter, elements, {isRead = false} = {}) {
  const cache = adapter.create()
  for (let n = 0; n < elements / 24; n++) {
    const {variables, data} = feedPage(n)
    cache.write(ForYouDetailed, variables, data)
    if (isRead) cache.read(ForYouDetailed, variables)
  }
  return cache
}

export function collectGarbage() {
  globalThis.gc?.()
  globalThis.gc?.()
}

export const pause = ms => new Promise(done => setTimeout(done, ms))

/** Each comes first as often as the others. */
export function inTurn(adapters, round) {
  return adapters.map((_, i) => adapters[(i + round) % adapters.length])
}
