import {prefetch, tilePrefetchSource} from '.'
import {gridThumbnailSource, hasImageSizeParams} from './imageAddresses'

const aTile = {id: 'kiln', aspectRatio: 1, mediaCount: 1, isVideo: false}

it.each([
  ['https://m.example/a.jpg', 'https://m.example/a.jpg?w=600&format=webp'],
  ['https://m.example/a.jpg?v=2', 'https://m.example/a.jpg?v=2&w=600&format=webp'],
])('asks for a thumbnail of %s', (uri, thumbnailUri) => {
  expect(gridThumbnailSource({uri})).toEqual({uri: thumbnailUri})
})

it.each([{uri: 'https://m.example/a.jpg?h=300'}, {uri: 'HTTPS://m.example/a'}, {uri: ''}, 7])(
  'takes %j as it is',
  source => {
    expect(gridThumbnailSource(source)).toBe(source)
  },
)

it.each([
  ['w=600', true],
  ['https://m.example/a?v=1&h=2', true],
  ['https://m.example/a?width=3', false],
])('%s tells a size: %s', (address, tellsSize) => {
  expect(hasImageSizeParams(address)).toBe(tellsSize)
})

it('prefetches the thumbnails of tiles that have a picture', () => {
  const source = (tile: object) => tilePrefetchSource({...aTile, image: {uri: ''}, ...tile})

  expect(source({image: {uri: 'https://m.example/a.jpg?w=9'}})).toEqual({
    uri: 'https://m.example/a.jpg?w=9',
    cacheKey: 'kiln:thumb',
  })
  expect(source({})).toBeNull()
  expect(source({image: {uri: 'https://m.example/a'}, text: {kind: 'note', body: ''}})).toBeNull()
})

describe('prefetch', () => {
  const pictures: HTMLImageElement[] = []
  jest.spyOn(globalThis, 'Image').mockImplementation(() => {
    const picture = document.createElement('img')
    pictures.push(picture)
    return picture
  })
  beforeEach(() => pictures.splice(0))

  it('asks for nothing without an address or after it was called off', async () => {
    expect(await prefetch([{uri: ''}, 7])).toBe(false)
    expect(await prefetch([{uri: 'https://m.example/a'}], {signal: AbortSignal.abort()})).toBe(
      false,
    )
    expect(pictures).toHaveLength(0)
  })

  it('is false after a failure, and true once all pictures are there', async () => {
    const failing = prefetch([{uri: 'https://m.example/a'}])
    pictures[0]?.dispatchEvent(new Event('error'))
    expect(await failing).toBe(false)

    const loading = prefetch([{uri: 'https://m.example/a'}, 7])
    pictures[1]?.dispatchEvent(new Event('load'))
    expect(await loading).toBe(true)
  })

  it('stops loading when it is called off', async () => {
    const wanted = new AbortController()
    const result = prefetch([{uri: 'https://m.example/b'}], wanted)
    Object.defineProperty(pictures[0], 'complete', {value: false})
    wanted.abort()

    expect(await result).toBe(false)
    expect(pictures[0]?.getAttribute('src')).toBe('')
  })
})
