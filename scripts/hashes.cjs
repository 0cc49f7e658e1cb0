// `npm run hashes`: by its hash the service knows each operation that the app sends.
const {createHash} = require('node:crypto')
const {readdirSync, writeFileSync} = require('node:fs')
const {join} = require('node:path')

const operations = join(__dirname, '../src/data/operations')

/**
 * Name and document of each operation whose module stands in the folder.
 * @returns {[name: string, document: {text: string}][]}
 */
function documentsIn(folder) {
  return readdirSync(folder)
    .filter(file => /^\w+\.ts$/.test(file))
    .flatMap(file => Object.entries(require(join(folder, file))))
    .filter(([name]) => name.endsWith('Document'))
    .map(([name, document]) => [name.replace(/Document$/, ''), document])
}

/** What the table has to hold: every document but those in `unsent`. */
function hashes() {
  return documentsIn(operations)
    .map(([name, {text}]) => [name, createHash('sha256').update(text).digest('hex')])
    .sort(([a], [b]) => (a.toLowerCase() < b.toLowerCase() ? -1 : 1))
}

function print(entries) {
  const lines = entries.map(([name, hash]) =>
    name.length < 30 ? `  ${name}: '${hash}',` : `  ${name}:\n    '${hash}',`,
  )
  return `// Written by \`npm run hashes\`.
export const PERSISTED_HASHES: Readonly<Partial<Record<string, string>>> = {
${lines.join('\n')}
}
`
}

module.exports = {documentsIn, hashes, operations}

if (require.main === module) {
  const {transformFileSync} = require('@babel/core')
  require.extensions['.ts'] = (module, file) =>
    module._compile(transformFileSync(file, {cwd: join(__dirname, '..')}).code, file)

  const entries = hashes()
  writeFileSync(join(operations, 'persistedHashes.ts'), print(entries))
  console.log(`${entries.length} hashes written`)
}
