// Runs the bundle for Android without a phone: everything native is a stand-in, the rest is what a
// phone runs. It tells whether the app starts there and answers to taps, not how it looks or feels.
// Nothing moves: what waits for the end of an animation waits for ever. But screens are stacked, and
// the keyboard is given to fields, by the rules of Android.
//
//   npm run phone                 builds the bundle and takes all walks
//   npm run phone -- my.mjs       takes the walk in this file, written like those in walks/
//   npm run phone -- --no-build   with the bundle that was built before
import {execFileSync, spawn} from 'node:child_process'
import {once} from 'node:events'
import {globSync} from 'node:fs'
import {availableParallelism} from 'node:os'
import {resolve} from 'node:path'
import {fileURLToPath} from 'node:url'

const here = fileURLToPath(new URL('.', import.meta.url))
const root = resolve(here, '../..')
const output = `${root}/dist-phone`

if (!process.argv.includes('--no-build')) {
  const settings = ['--no-bytecode', '--no-minify', '--output-dir', output]
  execFileSync('npx', ['expo', 'export', '-p', 'android', ...settings], {
    cwd: root,
    // The walks lead through the built-in world, whatever .env says.
    env: {...process.env, EXPO_NO_DOTENV: 'true'},
    stdio: ['ignore', 'ignore', 'inherit'],
  })
}

const [bundle] = globSync(`${output}/_expo/static/js/android/*.js`)
const asked = process.argv.slice(2).filter(argument => argument.endsWith('.mjs'))
const walks = asked.length > 0 ? asked.map(file => resolve(file)) : globSync(`${here}walks/*.mjs`)
const toTake = walks.values()

/** Several go on side by side, each taking the next walk that is left. */
async function takeWalks() {
  for (const walk of toTake) {
    const taking = spawn('node', [`${here}walk.mjs`, bundle, walk], {stdio: 'inherit'})
    const [exitCode] = await once(taking, 'exit')
    if (exitCode !== 0) process.exitCode = 1
  }
}
await Promise.all(Array.from({length: availableParallelism()}, takeWalks))
