import {globSync, readFileSync} from 'node:fs'

it('compares every browser module with its twin for the phone', () => {
  const check = readFileSync(`${__dirname}/bothSides.check.ts`, 'utf8')
  const compared = [...check.matchAll(/import\('\.\/(.+?)\.web'\)/g)].map(match => match[1])
  const twins = globSync('**/*.web.{ts,tsx}', {cwd: __dirname})

  expect(new Set(compared)).toEqual(new Set(twins.map(file => file.replace(/\.web\.tsx?$/, ''))))
})
