// Turns the app's cache into plain JavaScript, as the app's bundler does: Node reads no TypeScript
// when it may not compile at run time.
import {fileURLToPath} from 'node:url'
import {build} from 'esbuild'

const pathTo = place => fileURLToPath(new URL(place, import.meta.url))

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
