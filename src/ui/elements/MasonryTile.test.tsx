import {act, fireEvent, render, screen} from '@testing-library/react'
import {
  DEFAULT_CONTENT_FILTERING,
  useContentFilterStore,
} from '@/data/repositories/contentFiltering'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {i18n} from '@/platform/localisation'
import {MasonryTile} from './MasonryTile'

const aTile = (tile: Partial<ElementTileItem>): ElementTileItem => ({
  id: 'kiln',
  image: {uri: 'https://media.example/kiln.jpg'},
  aspectRatio: 0.5,
  mediaCount: 1,
  isVideo: false,
  ...tile,
})

const show = (tile: Partial<ElementTileItem> = {}) =>
  render(<MasonryTile element={aTile(tile)} width={180} onPress={() => {}} />)

beforeAll(() => i18n.changeLanguage('en'))

const isBlurred = () =>
  /blur\(40px\)/.test(document.querySelector('img')?.getAttribute('style') ?? '')

const filterStore = useContentFilterStore.getState()

afterEach(() => filterStore.setSettings(DEFAULT_CONTENT_FILTERING))

it('is as high as its picture, within reason, and, under a site, the footer', () => {
  const height = () => screen.getByRole('button', {name: /\w|\p{L}/u}).style.height
  const {unmount} = show()
  expect(height()).toBe('360px')
  unmount()

  const strip = show({aspectRatio: 1 / 1_000_000})
  expect(height()).toBe('900px')
  strip.unmount()

  show({link: {url: 'https://kiln.example'}})
  expect(height()).toBe('384px')
})

it.each<[string, Partial<ElementTileItem>]>([
  ['Photo', {}],
  ['Photo, Wet clay', {description: 'Wet clay', sourceUrl: 'https://www.kiln.example/a'}],
  ['Photos, kiln.example', {mediaCount: 3, sourceUrl: 'https://www.kiln.example/a'}],
  ['Video, At the wheel', {isVideo: true, description: 'At the wheel'}],
  [
    'Photo, Where the light ends, a charcoal shade takes over the story…',
    {description: 'Where the light ends, a charcoal shade takes over the story of the room.'},
  ],
  ['Fire it twice', {text: {kind: 'note', body: '# Fire it *twice*'}}],
  ['On glazes', {link: {url: 'https://kiln.example', articleTitle: 'On glazes'}}],
])('reads "%s" to those who cannot see it', (label, tile) => {
  show(tile)
  expect(screen.getByRole('button').getAttribute('aria-label')).toBe(label)
})

it('asks for a thumbnail', () => {
  show()

  expect(document.querySelector('img')?.src).toBe(
    'https://media.example/kiln.jpg?w=600&format=webp',
  )
})

it('blurs sensitive pictures until the user wants to see them', () => {
  show({id: 'revealed later', nsfw: 'SUGGESTIVE'})
  expect(isBlurred()).toBe(true)

  act(() => filterStore.reveal('revealed later'))
  expect(isBlurred()).toBe(false)
})

it('never shows in clear what is to be hidden, revealed or not', () => {
  act(() => filterStore.setSettings({...DEFAULT_CONTENT_FILTERING, aiGenerated: 'Hide'}))
  act(() => filterStore.reveal('hidden'))
  show({id: 'hidden', nsfw: 'SUGGESTIVE', aiGenerated: true})

  expect(isBlurred()).toBe(true)
})

it('tells a press from a long one', () => {
  const onPress = jest.fn()
  const onLongPress = jest.fn()
  const element = aTile({})
  render(<MasonryTile element={element} width={180} onPress={onPress} onLongPress={onLongPress} />)

  fireEvent.click(screen.getByRole('button', {name: /\w|\p{L}/u}))
  expect(onPress).toHaveBeenCalledWith(element)
  expect(onLongPress).not.toHaveBeenCalled()
})
