import {refusal, service} from '@/data/repositories/testing/service'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {toPublishMedia} from '../album/toPublishMedia'
import {emptyDraft, type PublishDraft} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {saveDraft, savedDrafts} from '../saved-drafts/savedDrafts'
import {PublishComposeScreen} from './PublishComposeScreen'

/** On the phone, unless it has been deleted. */
const aPhoto = (filename: string, isThere = true) => {
  if (isThere) service.serves(`file:///${filename}`, async () => new Response('jpeg'))
  const size = {width: 4, height: 3, duration: 0}
  return toPublishMedia({
    id: filename,
    uri: `file:///${filename}`,
    filename,
    mediaType: 'photo',
    ...size,
  })
}

beforeEach(async () => {
  await i18n.changeLanguage('en')
  service.reset()
  service.answers({SuggestedTopics: {suggestedTopics: []}})
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ann'))
})
afterEach(() => act(() => useSessionStore.getState().signOut()))

/** Leaving leads to the tabs, whose place the page takes here. */
async function compose(changes: Partial<PublishDraft>) {
  const draft = {...emptyDraft('media', {type: 'profile'}), ...changes}
  usePublishStore.getState().start({...draft, draftId: saveDraft(draft)})
  await act(async () => renderScreen('MainTabs', PublishComposeScreen))
}
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', {name})))
const draftTitles = () => savedDrafts().map(({title}) => title)

it('keeps a draft until its photos are safe in the queue', async () => {
  await compose({title: 'Kiln', media: [aPhoto('kiln.jpg')]})
  await press('Post')
  expect(await screen.findByText('Posting… it will show up on your profile')).toBeTruthy()
  expect(draftTitles()).toEqual([])
})

it('keeps a draft whose photos are on their way with another post already', async () => {
  await compose({title: 'Kiln again', media: [aPhoto('kiln.jpg')]})
  await press('Post')
  expect(await screen.findByText("Couldn't post. Try again.")).toBeTruthy()
  expect(draftTitles()).toEqual(['Kiln again'])
})

it.each([
  ['of a strange kind', () => aPhoto('scan.heif'), 'Unsupported file format'],
  ['that is gone', () => aPhoto('gone.jpg', false), 'File is not accessible'],
])('keeps a draft with a file %s, and tells why', async (_which, photo, reason) => {
  await compose({title: 'Glaze', media: [photo(), aPhoto('glaze.jpg')]})
  await press('Post')
  expect(await screen.findByText(reason)).toBeTruthy()
  expect(draftTitles()).toContain('Glaze')
})

it('keeps a note that the service refuses', async () => {
  service.answers({CreateElementFromText: refusal({code: 'RATE_LIMITED'})})
  await compose({kind: 'note', note: 'Slip', title: 'Clay'})
  await press('Post')
  expect(await screen.findByText("Couldn't post. Try again.")).toBeTruthy()
  expect(draftTitles()).toContain('Clay')
})

it('sends a note with its words and options', async () => {
  service.answers({CreateElementFromText: {element: {createFromText: {id: 'note'}}}})
  await compose({kind: 'note', note: 'Bisque', title: ' Kiln ', channel: 'art'})
  await press('Post')
  await waitFor(() => expect(draftTitles()).not.toContain(' Kiln '))
  expect(service.inputOf('CreateElementFromText')).toMatchObject({
    text: 'Bisque',
    post: {title: 'Kiln', body: null, visibility: 'PUBLIC', channel: 'art'},
  })
})

it('takes no words any more once it is on its way', async () => {
  service.answers({CreateElementFromText: () => new Promise(() => {})})
  await compose({kind: 'note', note: 'Bisque'})
  const body = screen.getByPlaceholderText('Add text')
  act(() => body.focus())
  await press('Post')
  expect(document.activeElement).not.toBe(body)
})

it('counts and cuts texts by what people call characters', async () => {
  await compose({kind: 'note', note: 'Bisque'})
  const title = screen.getByPlaceholderText('Add a title')
  await act(async () => fireEvent.change(title, {target: {value: '🌊'.repeat(21)}}))
  expect(usePublishStore.getState().draft.title).toBe('🌊'.repeat(20))

  const body = screen.getByPlaceholderText('Add text')
  await act(async () => fireEvent.change(body, {target: {value: '🌊'.repeat(901)}}))
  expect(screen.getByText('901/1000')).toBeTruthy()
})
