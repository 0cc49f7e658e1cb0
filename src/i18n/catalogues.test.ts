import {catalogues, type Language} from '.'
import {en} from './en'

type Node = string | {[name: string]: Node}

const english = textsByKey(en)
const maybeEmpty = [
  'activity.addedToCollectionTrailing',
  'activity.followedCollectionLeading',
  'activity.followedCollectionTrailing',
]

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

  it('holds only ordinary blanks', () => {
    const otherBlank = /[^\S \n]/
    expect([...texts.values()].filter(text => otherBlank.test(text))).toEqual([])
  })
})

function textsByKey(node: Node, path: string[] = []): Map<string, string> {
  if (typeof node === 'string') return new Map([[path.join('.'), node]])
  return new Map(
    Object.entries(node).flatMap(([name, child]) => [...textsByKey(child, [...path, name])]),
  )
}
