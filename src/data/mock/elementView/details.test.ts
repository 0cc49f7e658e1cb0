import {mockSearchElementSeeds} from '../search/searching'
import {SEED_POOL} from '../seeds'
import {mockStringHash} from '../stringHash'
import {mockConnectionClusters, mockConnectionProfiles} from './connections'
import {mockElementDetails} from './details'
import {mockSimilarElements} from './similar'

const seedOf = (image: unknown) => SEED_POOL.findIndex(seed => seed.image === image)

it('tells the same about an element each time', () => {
  expect(mockStringHash('abc')).toBe(96354)

  const {images, isVideo, sourceUrl, caption} = mockElementDetails('abc')
  expect(images.map(seedOf)).toEqual([18, 22])
  expect(isVideo).toBe(false)
  expect(sourceUrl).toMatch(/^https:\/\/moodfeed\.example\/j3ixpv$/)
  expect(caption).toContain('further away')
})

it('marks only words that a search finds something for', () => {
  const captions = Array.from({length: 100}, (_, id) => mockElementDetails(`${id}`).caption ?? '')
  const marked = captions.join().match(/(?<=<n>).*?(?=<.n>)/g) ?? []

  expect(marked.length).toBeGreaterThan(0)
  for (const words of marked) {
    expect([words, mockSearchElementSeeds(words, null, 0, 1).items.length]).toEqual([words, 1])
  }
})

it('knows who saved it, and where to', () => {
  const people = mockConnectionProfiles('abc')
  expect(people).toHaveLength(19)
  expect(people.slice(0, 3).map(({id}) => id)).toEqual(['u-4', 'u-2', 'u-3'])
  expect(people[11]?.username).toMatch(/11$/)

  const clusters = mockConnectionClusters('abc')
  expect(clusters.map(({elementCount}) => elementCount)).toEqual([30, 47, 55, 59, 61, 32])
  expect(clusters.map(({cover}) => seedOf(cover))).toEqual([5, 12, 19, 2, 9, 16])
})

it('finds similar ones, some of them videos', () => {
  const similar = mockSimilarElements('abc')
  expect(similar.map(({image}) => seedOf(image))).toEqual([
    18, 21, 0, 3, 6, 9, 12, 15, 18, 21, 0, 3,
  ])
  expect(similar.flatMap(({isVideo}, place) => (isVideo ? place : []))).toEqual([1, 6, 11])
})

it('shows an element as its collection does, even when it is opened first', () => {
  const {isVideo, video} = mockElementDetails('listed-5-el-2')

  expect(isVideo).toBe(true)
  expect(video?.source).toEqual(expect.any(Number))
})
