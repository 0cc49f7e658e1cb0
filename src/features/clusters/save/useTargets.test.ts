import {act, renderHook} from '@testing-library/react'
import {MockClusterRepository} from '@/data/mock/repositories/MockClusterRepository'
import {MockProfileRepository} from '@/data/mock/repositories/MockProfileRepository'
import {createCollection} from './ownCollections'
import {useTargets} from './useTargets'

const getCollections = jest.spyOn(MockProfileRepository.prototype, 'getCollections')
const getSubclusters = jest.spyOn(MockClusterRepository.prototype, 'getSubclusters')

const aCollection = (name: string, elementCount: number) => ({
  id: name,
  name,
  elementCount,
  isPrivate: false,
  cover: null,
  isPinned: false,
  hasSubClusters: name === 'Summer',
})

const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 0)))

function aSheet() {
  const {result, rerender} = renderHook(useTargets, {initialProps: false})
  return {
    async open() {
      rerender(false)
      rerender(true)
      await settle()
    },
    rows: () =>
      result.current.targets?.flatMap(({name, elementCount, subclusters = []}) => [
        `${name} ${elementCount}`,
        ...subclusters.map(nested => `- ${nested.name} ${nested.elementCount}`),
      ]),
  }
}

it('moves no row while the sheet is open: what is new comes the next time', async () => {
  const {open, rows} = aSheet()
  getCollections.mockResolvedValue([aCollection('Summer', 1)])
  getSubclusters.mockResolvedValue([aCollection('Sea', 1)])
  await open()
  expect(rows()).toEqual(['Summer 1', '- Sea 1'])

  getCollections.mockResolvedValue([aCollection('Lamps', 0), aCollection('Summer', 2)])
  getSubclusters.mockResolvedValue([aCollection('Sun', 0), aCollection('Sea', 2)])
  await open()
  expect(rows()).toEqual(['Summer 2', '- Sea 2'])
  await open()
  expect(rows()).toEqual(['Lamps 0', 'Summer 2', '- Sun 0', '- Sea 2'])
})

it('offers a new collection at once and then with what it holds, though an older list comes last', async () => {
  const {open, rows} = aSheet()
  const older = Promise.withResolvers<ReturnType<typeof aCollection>[]>()
  getCollections.mockReturnValue(older.promise)
  await open()
  jest.spyOn(MockClusterRepository.prototype, 'createCluster').mockResolvedValue('Trip')
  await act(() => createCollection({name: 'Trip', isPrivate: false}))

  getCollections.mockRejectedValue(new Error('offline'))
  await open()
  expect(rows()?.[0]).toBe('Trip 0')

  getCollections.mockResolvedValue([aCollection('Trip', 1)])
  await open()
  older.resolve([])
  await settle()
  expect(rows()?.[0]).toBe('Trip 1')
})

it('renews dozens of nested collections a few at a time', async () => {
  const {open, rows} = aSheet()
  const nested = Array.from({length: 30}, (_, place) => ({
    ...aCollection(`Tea ${place}`, 1),
    hasSubClusters: true,
  }))
  getCollections.mockResolvedValue(nested)
  getSubclusters.mockResolvedValue([])
  await open()

  const answers: (() => void)[] = []
  getSubclusters.mockClear().mockImplementation(async id => {
    await new Promise<void>(resolve => answers.push(resolve))
    return [aCollection(`Cup of ${id}`, 1)]
  })
  await open()
  expect(getSubclusters).toHaveBeenCalledTimes(4)

  while (answers.length > 0) {
    for (const answer of answers.splice(0)) answer()
    await settle()
  }
  expect(getSubclusters).toHaveBeenCalledTimes(30)
  await open()
  expect(rows()).toHaveLength(60)
})
