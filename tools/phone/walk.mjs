import {readFileSync} from 'node:fs'
import {basename} from 'node:path'
import process from 'node:process'
import {runInThisContext} from 'node:vm'
import {installNativeSide} from './nativeSide.mjs'
import {createScreen} from './screen.mjs'

// Busy machines take their time.
const PATIENCE_MS = 60_000

const [bundle, file] = process.argv.slice(2)
const {stored = {}, default: walk} = await import(file)
const name = basename(file, '.mjs')

process.on('uncaughtException', fail)
process.on('unhandledRejection', fail)
function fail(error) {
  process.stderr.write(
    `${name} failed: ${error?.stack ?? error}\nOn the screen: ${screen.texts().join(' | ')}\n`,
  )
  process.exit(1)
}

// Of all that the framework says, only the errors that it has caught are of interest.
const {log} = console
const error = message => message instanceof Error && fail(message)
Object.assign(console, {log() {}, info() {}, warn() {}, error})
const screen = createScreen()
const {startApp, pressBack, returnToNewScreens} = installNativeSide({screen, stored})

const start = Date.now()
runInThisContext(readFileSync(bundle, 'utf8'), {filename: 'app.js'})
const loadedAfter = Date.now() - start
startApp()

/** Asks again and again until there is an answer. */
async function until(find, whatFor) {
  const end = Date.now() + PATIENCE_MS
  while (Date.now() < end) {
    const found = find()
    if (found) return found
    await new Promise(resolve => setTimeout(resolve, 50))
  }
  throw new Error(`There is no "${whatFor}"`)
}

/** What has just come may be made anew once it is measured, and a tap on it would be lost. */
async function findAtRest(label) {
  let view
  return until(() => {
    const before = view
    view = screen.find(label)
    return view !== undefined && view.tag === before?.tag && view
  }, label)
}

await until(screen.hasStarted, 'end of the splash')
await walk({
  returnToNewScreens,
  async goBack() {
    pressBack()
    await new Promise(resolve => setTimeout(resolve, 100))
  },
  see: text => until(() => screen.texts().includes(text), text),
  async activate(label) {
    await findAtRest(label)
    screen.activate(label)
  },
  hear: label => until(() => screen.labelRead() === label, label),
  tap: async label => screen.tap(await findAtRest(label)),
  hold: async label => screen.tap(await findAtRest(label), true),
  type: async text =>
    screen.type(await until(() => screen.inputToTypeInto(), 'field with the keyboard'), text),
})
log(`${name}: as it should be (the code was loaded in ${loadedAfter} ms)`)
process.exit(0)
