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
  const fetchPicture = jest.spyOn(globalThis, 'fetch')
  beforeEach(() => fetchPicture.mockReset())

  it('asks for nothing without an address or after it was called off', async () => {
    expect(await prefetch([{uri: ''}, 7])).toBe(false)
    expect(await prefetch([{uri: 'https://m.example/a'}], {signal: AbortSignal.abort()})).toBe(
      false,
    )
    expect(fetchPicture).not.toHaveBeenCalled()
  })

  it('is false after a failure, and true once all pictures are there', async () => {
    fetchPicture.mockRejectedValueOnce(new TypeError('offline'))
    expect(await prefetch([{uri: 'https://m.example/a'}])).toBe(false)

    fetchPicture.mockImplementation(async () => new Response('picture'))
    expect(await prefetch([{uri: 'https://m.example/a'}, 7])).toBe(true)
  })
})
