// Lets Node load the app's modules, as the browser's bundle has them.
const {existsSync, readFileSync} = require('node:fs')
const Module = require('node:module')
const {join, relative} = require('node:path')
const {transformSync} = require('@babel/core')

const root = join(__dirname, '../..')
const ALIASES = {
  'react-native': 'react-native-web',
  'expo-asset': join(__dirname, 'expoAsset.ts'),
  'react-native-mmkv': join(__dirname, 'memoryStore.ts'),
}

const resolve = Module._resolveFilename
Module._resolveFilename = function resolveAsBundled(name, parent, ...rest) {
  const aliased = (ALIASES[name] ?? name)
    .replace(/^@\//, `${root}/src/`)
    .replace('react-native-web/dist/exports', 'react-native-web/dist/cjs/exports')
  const base = aliased.startsWith('.') && parent ? join(parent.path, aliased) : aliased
  const source = [`${base}.web.ts`, `${base}.ts`, `${base}.tsx`, `${base}/index.ts`].find(
    existsSync,
  )
  return source ?? resolve.call(this, aliased, parent, ...rest)
}

for (const extension of ['.ts', '.tsx']) {
  require.extensions[extension] = (module, file) => {
    const {code} = transformSync(readFileSync(file, 'utf8'), {
      filename: file,
      cwd: root,
      caller: {name: 'service', platform: 'web', supportsStaticESM: false},
    })
    module._compile(code, file)
  }
}

/** Pictures and videos are known by their place in the project. */
for (const extension of ['.png', '.jpg', '.webp', '.mp4']) {
  require.extensions[extension] = (module, file) => {
    module.exports = {uri: `/${relative(root, file)}`}
  }
}
