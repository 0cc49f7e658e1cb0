import {globSync, readFileSync} from 'node:fs'

test('whatever listens from its first line on is there from the start', () => {
  const listening = globSync('src/**/*.{ts,tsx}')
    .filter(file => !/\.test\.|\.web\.|\/testing\/|^src\/gallery\//.test(file))
    .filter(file => /^((on|set)[A-Z]\w*|\w+\.subscribe)\(/m.test(readFileSync(file, 'utf8')))
    .map(file => file.replace(/^src\/(.*)\.tsx?$/, '@/$1'))
  const loaded = readFileSync('src/shell/listeners.ts', 'utf8').match(/@\/[^']+/g)
  expect(loaded).toEqual(listening.sort())
})
