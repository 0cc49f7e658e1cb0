// Gives tests what the browser's bundle gives for a picture or a video: its address.
const {createHash} = require('node:crypto')
const {relative} = require('node:path')

module.exports = {
  process(_source, file, {config}) {
    const address = {uri: `/${relative(config.rootDir, file)}`, width: 4, height: 5}
    return {code: `module.exports = ${JSON.stringify(address)}`}
  },
  getCacheKey: (_source, file) => createHash('sha256').update(file).digest('hex'),
}
