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

async function prefetched(image: {uri: string; cacheKey?: string}) {
  const picture = document.createElement('img')
  jest.spyOn(globalThis, 'Image').mockReturnValueOnce(picture)
  const loading = prefetch([image])
  picture.dispatchEvent(new Event('load'))
  await loading
}

it('finds what was prefetched under its key', async () => {
  await prefetched({uri: 'https://other.example/small.jpg', cacheKey: 'kiln:thumb'})
  render(<AppImage source="https://other.example/large.jpg" cacheKey="kiln:thumb" />)

  expect(shownAddress()).toBe('https://other.example/small.jpg')
})

it('finds what was prefetched while another origin was current', async () => {
  const current = jest.spyOn(mediaPool!, 'current', 'get').mockReturnValue('https://backup.example')
  await prefetched({uri: 'https://first.example/b.jpg'})
  current.mockReturnValue('https://first.example')
  render(<AppImage source="https://first.example/b.jpg" />)

  expect(shownAddress()).toBe('https://backup.example/b.jpg')
})

it('looks for a better origin once several pictures have failed', async () => {
  const race = jest.spyOn(mediaPool!, 'race').mockResolvedValue(undefined as never)
  const onError = jest.fn()
  const addresses = Array.from({length: 5}, (_, index) => `https://first.example/${index}.jpg`)
  render(addresses.map(uri => <AppImage key={uri} source={uri} onError={onError} />))

  await act(async () => {
    for (const picture of document.querySelectorAll('img')) fireEvent.error(picture)
  })
  expect(onError).toHaveBeenCalledTimes(5)
  expect(race).toHaveBeenCalledTimes(1)
})
