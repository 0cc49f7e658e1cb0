// node --expose-gc memory.mjs NUMBER [MORE_ADAPTERS.mjs …]: the heap that one cache takes, in bytes
import {collectGarbage, filled, loadCaches, pause} from './caches.mjs'
import {feedPage} from './data.mjs'
import {ForYouDetailed} from './documents.mjs'

const [number, ...moreFiles] = process.argv.slice(2)
const adapter = (await loadCaches(moreFiles))[Number(number)]
filled(adapter, 240, {isRead: true})
collectGarbage()

const before = process.memoryUsage().heapUsed
const cache = filled(adapter, 20_000, {isRead: true})
await pause(50)
collectGarbage()
console.log(process.memoryUsage().heapUsed - before)
// Keeps the cache alive until here.
cache.read(ForYouDetailed, feedPage(0).variables)
process.exit(0)
