// node --expose-gc bench.mjs [MORE_ADAPTERS.mjs …]: see README.md
import {spawnSync} from 'node:child_process'
import {fileURLToPath} from 'node:url'
import {loadCaches} from './caches.mjs'
import {feedPage} from './data.mjs'
import {measureFollow} from './follow.mjs'
import {checkCaches, measurePages} from './pages.mjs'
import {note, printTable} from './table.mjs'

const moreFiles = process.argv.slice(2)
const scale = Number(process.env.ROUNDS ?? 1)
const adapters = await loadCaches(moreFiles)
checkCaches(adapters)

measurePages(adapters, {held: 0, rounds: 200 * scale, roundsPerCache: 1})
measurePages(adapters, {held: 1_000, rounds: 100 * scale, roundsPerCache: 10})
measurePages(adapters, {held: 20_000, rounds: 60 * scale, roundsPerCache: Infinity})
await measureFollow(adapters, {showing: 5, rounds: 200 * scale})
await measureFollow(adapters, {showing: 50, rounds: 200 * scale})
adapters.forEach((adapter, number) => {
  note('(d) memory for 20,000 elements, MB', adapter, measureMemory(number) / 1e6)
})

const page = JSON.stringify(feedPage(0).data)
const flags = process.execArgv.join(' ')
console.log(`Node ${process.version}, ${flags}; milliseconds, fastest rounds.`)
console.log(`JSON.parse of one page (${page.length} characters): ${timeParsing(page)}\n`)
printTable(adapters)

function measureMemory(number) {
  const script = fileURLToPath(new URL('memory.mjs', import.meta.url))
  const nodeFlags = [...new Set([...process.execArgv, '--expose-gc'])]
  const args = [...nodeFlags, script, String(number), ...moreFiles]
  const {status, stdout, stderr} = spawnSync(process.execPath, args, {encoding: 'utf8'})
  if (status !== 0) throw new Error(stderr)
  return Number(stdout)
}

function timeParsing(text) {
  const times = Array.from({length: 500}, () => {
    const start = performance.now()
    JSON.parse(text)
    return performance.now() - start
  })
  return Math.min(...times).toPrecision(3)
}
