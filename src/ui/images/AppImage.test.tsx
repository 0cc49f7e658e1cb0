import {act, fireEvent, render} from '@testing-library/react'
import {mediaPool} from '@/data/client/endpoints/mediaEndpoints'
import {prefetch} from '.'
import {AppImage} from './AppImage'

jest.mock('@/platform/config', () => ({
  ...jest.requireActual('@/platform/config'),
  MEDIA_ORIGINS: ['https://first.example', 'https://backup.example'],
}))

const shownAddress = () => document.querySelector('img')?.src

it('shows a picture from the origin that is current', () => {
  jest.spyOn(mediaPool!, 'current', 'get').mockReturnValue('https://backup.example')
  render(<AppImage source={{uri: 'https://first.example/a.jpg'}} />)

  expect(shownAddress()).toBe('https://backup.example/a.jpg')
})

it('finds what was prefetched under its key', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('picture'))
  await prefetch([{uri: 'https://other.example/small.jpg', cacheKey: 'kiln:thumb'}])
  render(<AppImage source="https://other.example/large.jpg" cacheKey="kiln:thumb" />)

  expect(shownAddress()).toMatch(/^blob:/)
})

it('waits for a prefetch under way, and loads the picture itself if that is called off', async () => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      (_, init) =>
        new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', reject)),
    )
  const prefetching = new AbortController()
  const result = prefetch([{uri: 'https://other.example/ash.jpg'}], prefetching)
  render(<AppImage source="https://other.example/ash.jpg" />)
  expect(shownAddress()).toBeUndefined()

  await act(async () => {
    prefetching.abort()
    await result
  })
  expect(shownAddress()).toBe('https://other.example/ash.jpg')
})

it('needs no prefetch for what it loads already', async () => {
  const fetchPicture = jest.spyOn(globalThis, 'fetch').mockClear()
  render(<AppImage source="https://other.example/clay.jpg" />)
  await prefetch([{uri: 'https://other.example/clay.jpg'}])

  expect(fetchPicture).not.toHaveBeenCalled()
})

it('looks for a better origin once several pictures have failed', () => {
  const race = jest.spyOn(mediaPool!, 'race').mockResolvedValue(undefined as never)
  const onError = jest.fn()
  const addresses = Array.from({length: 5}, (_, index) => `https://first.example/${index}.jpg`)
  render(addresses.map(uri => <AppImage key={uri} source={uri} onError={onError} />))

  for (const picture of document.querySelectorAll('img')) fireEvent.error(picture)
  expect(onError).toHaveBeenCalledTimes(5)
  expect(race).toHaveBeenCalledTimes(1)
})
