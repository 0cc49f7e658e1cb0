import {LISTED_ELEMENT_POOL} from './clusters/listedClusters'
import {getPublicCluster} from './clusters/publicClusters'
import {recall} from './elements'
import {forYouPage, followingPage} from './feedPages'
import {SEEDS} from './seeds'

it('knows the Following feed that the phone still shows from last time', () => {
  expect(recall('following-0-2-el-0')?.image).toBe(SEEDS[3]?.image)
  expect(getPublicCluster('following-1-1-cluster')?.name).toBe('Archive')
})

it('mixes elements of listed collections into every For You page', () => {
  const {tiles, nextCursor} = forYouPage(0, 24)

  const listed = tiles.flatMap(({id}, place) => (id.startsWith('listed-') ? {id, place} : []))
  expect(listed.map(({place}) => place)).toEqual([4, 10, 16, 22])
  expect(listed.map(({id}) => id.replace(/-el-.*/, ''))).toEqual([
    'listed-0',
    'listed-1',
    'listed-2',
    'listed-3',
  ])
  expect(nextCursor).toBe('1')
  expect(forYouPage(1).tiles[0]?.seed).toBe(SEEDS[7])
})

it('shows no picture twice among the For You tiles that share a window', () => {
  const pages = Array.from({length: 20}, (_, page) => forYouPage(page, page === 0 ? 24 : 40))
  const pictures = pages.flatMap(({tiles}) => tiles.map(({seed}) => seed.image))
  const isRepeated = (picture: number, place: number) =>
    pictures.slice(Math.max(0, place - 14), place).includes(picture)
  expect(pictures.filter(isRepeated)).toEqual([])
})

it('takes turns between the collections until all are told', () => {
  expect(LISTED_ELEMENT_POOL).toHaveLength(540)
  expect(LISTED_ELEMENT_POOL[24]).toEqual({clusterId: 'listed-0', index: 4})
  expect(LISTED_ELEMENT_POOL[25]).toEqual({clusterId: 'listed-1', index: 3})
})

it('ends the Following feed with its second page, and knows the collections it named', () => {
  expect(followingPage(0).nextCursor).toBe('1')
  expect(followingPage(1).nextCursor).toBeNull()
  expect(getPublicCluster('following-0-2-cluster')).toMatchObject({
    name: 'Interiors',
    ownerId: 'u-2',
    elementCount: 24,
  })
})
