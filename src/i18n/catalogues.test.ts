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

it('holds 1073 texts in English', () => {
  expect(english.size).toBe(1073)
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

describe('the code', () => {
  const sections = Object.keys(en).join('|')
  // Chat events are named like texts: type: 'chat.read'.
  const key = new RegExp(`(?<!type: |case |=== )(['"\`])((?:${sections})\\.[\\w.]+)\\1`, 'g')
  const builtKey = new RegExp(`\`((?:${sections})\\.[\\w.]*)\\$\\{`, 'g')

  const files = readdirSync(join(__dirname, '..'), {recursive: true, encoding: 'utf8'})
    .filter(path => /\.tsx?$/.test(path) && !/^i18n|\.test\./.test(path))
    .map(path => ({path, source: readFileSync(join(__dirname, '..', path), 'utf8')}))

  it('asks only for texts that are there', () => {
    const used = files.flatMap(({path, source}) =>
      Array.from(source.matchAll(key), match => ({path, key: match[2] ?? ''})),
    )

    expect(used.length).toBeGreaterThan(0)
    expect(used.filter(use => !isHeld(use.key))).toEqual([])
  })

  it('builds keys only under groups that are there', () => {
    const used = files.flatMap(({path, source}) =>
      Array.from(source.matchAll(builtKey), match => ({path, start: match[1] ?? ''})),
    )

    const keys = [...english.keys()]
    expect(used.filter(use => !keys.some(held => held.startsWith(use.start)))).toEqual([])
  })
})

function isHeld(key: string) {
  return english.has(key) || english.has(`${key}_other`)
}

function textsByKey(node: Node, path: string[] = []): Map<string, string> {
  if (typeof node === 'string') return new Map([[path.join('.'), node]])
  return new Map(
    Object.entries(node).flatMap(([name, child]) => [...textsByKey(child, [...path, name])]),
  )
}
