import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {catalogues, type Language} from '.'
import {en} from './en'

type Node = string | {[name: string]: Node}

const english = textsByKey(en)
const maybeEmpty = [
  'activity.addedToCollectionTrailing',
  'activity.followedCollectionLeading',
  'activity.followedCollectionTrailing',
]

it('holds 1078 texts in English', () => {
  expect(english.size).toBe(1078)
})

describe.each(Object.keys(catalogues) as Language[])('the %s catalogue', language => {
  const texts = textsByKey(catalogues[language])

  it('holds the same texts as English', () => {
    const shared = [...english.keys()].filter(
      key => key !== 'common.close' || language === 'en' || language === 'zh',
    )
    expect([...texts.keys()].sort()).toEqual(shared.sort())
  })

  it('shows the same values and breaks its lines as often as English', () => {
    const skeleton = (text = '') => text.match(/{{.*?}}|\n/g)?.sort() ?? []

    for (const [key, text] of texts) {
      expect({key, holds: skeleton(text)}).toEqual({key, holds: skeleton(english.get(key))})
    }
  })

  it('leaves no text empty by accident', () => {
    const empty = [...texts.keys()].filter(key => !texts.get(key)?.trim())
    expect(empty.filter(key => !maybeEmpty.includes(key))).toEqual([])
  })
})

it('is asked only for texts that it holds', () => {
  const sections = Object.keys(en).join('|')
  // Chat events, requests to the service, test identifiers and storage keys are named like texts.
  const key = new RegExp(
    `(?<!type: |case |=== |testID=)(['"\`])((?:${sections})\\.[\\w.]+)(\\1(?!:)|\\$\\{)`,
    'g',
  )
  const storageKeys = ['coachmarks.completed.', 'coachmarks.legacyMigrationComplete']

  const root = join(__dirname, '..')
  const used = readdirSync(root, {recursive: true, encoding: 'utf8'})
    .filter(path => /\.tsx?$/.test(path) && !/^i18n|\.test\./.test(path))
    .flatMap(path =>
      Array.from(readFileSync(join(root, path), 'utf8').matchAll(key), ([, , name = '', end]) => ({
        path,
        name,
        isHeld: end === '${' ? holdsAnyUnder(name) : holds(name),
      })),
    )
    .filter(({name}) => !storageKeys.includes(name))

  expect(used.length).toBeGreaterThan(0)
  expect(used.filter(({isHeld}) => !isHeld)).toEqual([])
})

function holds(key: string) {
  return english.has(key) || english.has(`${key}_other`)
}

function holdsAnyUnder(start: string) {
  return [...english.keys()].some(key => key.startsWith(start))
}

function textsByKey(node: Node, path: string[] = []): Map<string, string> {
  if (typeof node === 'string') return new Map([[path.join('.'), node]])
  return new Map(
    Object.entries(node).flatMap(([name, child]) => [...textsByKey(child, [...path, name])]),
  )
}
