// Makes ready what the caches need: Relay reads compiled documents only, and Node reads no TypeScript
// when it may not compile at run time, so that the app's cache becomes plain JavaScript, as in the app.
import {execFileSync} from 'node:child_process'
import {mkdirSync} from 'node:fs'
import {fileURLToPath} from 'node:url'
import {build} from 'esbuild'

const pathTo = place => fileURLToPath(new URL(place, import.meta.url))

mkdirSync(pathTo('built/relay'), {recursive: true})
execFileSync('relay-compiler', {cwd: pathTo('.')})

await build({
  stdin: {
    resolveDir: pathTo('../../src/data/client/cache'),
    contents: `
      export {fastCacheConfig} from './fastCacheConfig'
      export {fastCacheExchange} from './fastCacheExchange'
    `,
  },
  outfile: pathTo('built/cache.mjs'),
  bundle: true,
  format: 'esm',
  packages: 'external',
  target: 'es2022',
})
