// `npm run service`: then build the app with the first two lines it prints.
require('./register.cjs')
const {startService} = require('./startService.ts')

const {PORT = 4000, TOKEN_LIFE_S = 900} = process.env
startService({port: Number(PORT), tokenLifeMs: TOKEN_LIFE_S * 1000}).then(({url}) => {
  console.log('EXPO_PUBLIC_DATA_SOURCE=api')
  console.log(`EXPO_PUBLIC_API_URLS=${url}`)
  console.log('Sign in as wren, ines.calder, tomas or olivearchive, with any password of 8 letters')
  console.log(`Faults: curl -X PUT ${new URL('/faults', url)} -d '{"latencyMs": 800}'`)
})
