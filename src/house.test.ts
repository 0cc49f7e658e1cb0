import {globSync, readFileSync} from 'node:fs'

/** From the top down. New features take their place above all that they import. */
const ROOMS = [
  'shell',
  'features/onboarding',
  'features/intro',
  'features/settings',
  'features/search',
  'features/profile',
  'features/chat',
  'features/community',
  'features/canvas',
  'features/viewer',
  'features/feeds',
  'features/clusters',
  'features/publish',
  'features/uploads',
  'ui',
  'data',
  'platform',
  'i18n',
]
const placeOf = (path: string) => ROOMS.findIndex(room => `${path}/`.startsWith(`${room}/`))

test('imports run downwards only', () => {
  const upwards = globSync('**/*.{ts,tsx}', {cwd: __dirname}).flatMap(file => {
    const code = readFileSync(`${__dirname}/${file}`, 'utf8')
    const imported = Array.from(code.matchAll(/'@\/(\w[^']+)'/g), ([, path = '']) => path)
    return imported.filter(path => placeOf(path) < placeOf(file)).map(path => `${file}: ${path}`)
  })
  expect(upwards).toEqual([])
})
