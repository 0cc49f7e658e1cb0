import {refusal, service} from '@/data/repositories/testing/service'
import {StackActions} from '@react-navigation/native'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {useEffect} from 'react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aTile} from '@/data/repositories/testing/aTile'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {setOnline} from '@/platform/testing/setOnline'
import {useElementViewerStore, type ViewerElement} from '@/ui/opening'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ElementsViewerScreen} from './ElementsViewerScreen'

const media = [{__typename: 'StaticImage', url: 'pot.jpg', width: 3, height: 4}]
const element = {__typename: 'MediaElementTile', id: 'clay', generatedCaption: {text: 'Wet clay'}}
const clay = {elementView: {__typename: 'MultiMediaElementView', element, media}}
const answers: Parameters<typeof service.answers>[0] = {
  ElementDetailsById: ({id}) => (id === 'clay' ? clay : refusal({})),
  ElementSavedState: {areSavedToLibrary: [false]},
  ElementGroupMembers: {elementView: null},
}

const {openViewer, setCurrentIndex, updateElements} = useElementViewerStore.getState()
const open = (elements: readonly ViewerElement[]) => {
  openViewer({viewerId: 'viewer', elements, initialIndex: 0})
  renderScreen('ElementsViewer', ElementsViewerScreen, {viewerId: 'viewer', elementId: 'clay'})
}

/** After that, what has not come stays away. */
const SOON = {timeout: 1000}

beforeEach(async () => {
  await i18n.changeLanguage('en')
  service.reset()
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
})
afterEach(() => act(() => useSessionStore.getState().signOut()))

it('asks to try again while it has nothing to show, and later keeps what it shows', async () => {
  open([{id: 'clay'}, {id: 'kiln'}])
  const retry = await screen.findByRole('button', {name: 'Retry'})

  service.answers(answers)
  fireEvent.click(retry)
  await screen.findByLabelText('Wet clay')

  act(() => setCurrentIndex('viewer', 1))
  await expect(screen.findByRole('button', {name: 'Retry'}, SOON)).rejects.toThrow('Unable to find')
})

it('shows what the list knows of an element until the network is back', async () => {
  setOnline(false)
  open([aTile('clay')])
  await expect(screen.findByRole('button', {name: 'Retry'}, SOON)).rejects.toThrow('Unable to find')
  expect(screen.getByLabelText('Photo')).toBeTruthy()

  service.answers(answers)
  act(() => setOnline(true))
  await screen.findByLabelText('Wet clay')
})

it('offers to save again what was taken out of its collection on a page above', async () => {
  let navigation!: ScreenProps<'ElementsViewer'>['navigation']
  function Page(props: ScreenProps<'ElementsViewer'>) {
    useEffect(() => {
      navigation = props.navigation
    }, [props.navigation])
    return props.route.params.elementId ? <ElementsViewerScreen {...props} /> : null
  }
  const isSaved = () => useTabBarStore.getState().elementActions?.saved
  service.answers({...answers, ElementSavedState: {areSavedToLibrary: [true]}})
  openViewer({viewerId: 'viewer', elements: [aTile('clay')], initialIndex: 0})
  renderScreen('ElementsViewer', Page, {viewerId: 'viewer', elementId: 'clay'})
  await waitFor(() => expect(isSaved()).toBe(true))

  act(() => navigation.dispatch(StackActions.push('ElementsViewer', {elementId: ''})))
  service.answers(answers)
  act(() => navigation.goBack())
  await waitFor(() => expect(isSaved()).toBe(false))
})

it.each([
  ['deletes', ['Delete', 'Delete']],
  ['reports', ['Report', 'Spam', 'Report']],
])('%s what its menu was opened for, though the list has lost that', async (_, presses) => {
  let foundIds: unknown
  const take = (elementIds: unknown) => {
    foundIds = elementIds
    return {element: null}
  }
  service.answers({
    DeleteElements: ({elementIds}) => take(elementIds),
    ReportManyElement: ({input}) => take(input.elementIds),
  })
  const press = async (name: string) => fireEvent.click(await screen.findByRole('button', {name}))
  openViewer({viewerId: 'viewer', elements: [aTile('clay'), aTile('kiln')], initialIndex: 0})
  renderScreen('ElementsViewer', ElementsViewerScreen, {
    viewerId: 'viewer',
    elementId: 'clay',
    source: {kind: 'all-elements'},
  })

  await waitFor(() => expect(useTabBarStore.getState().elementActions).not.toBeNull())
  act(() => useTabBarStore.getState().elementActions?.onMore())
  await press('More')
  await screen.findByRole('button', {name: 'Delete'})
  act(() => updateElements('viewer', [aTile('kiln')]))
  for (const name of presses) await press(name)
  await waitFor(() => expect(foundIds).toEqual(['clay']))
})

it('does what was chosen from its sheet, also before the phone has come to rest', async () => {
  globalThis.requestIdleCallback = () => 0
  globalThis.cancelIdleCallback = () => {}
  openViewer({viewerId: 'viewer', elements: [aTile('clay')], initialIndex: 0})
  renderScreen('ElementsViewer', ElementsViewerScreen, {
    viewerId: 'viewer',
    elementId: 'clay',
    openComments: true,
  })
  fireEvent.click(await screen.findByRole('button', {name: 'More'}))
  expect(await screen.findByRole('button', {name: 'Report'})).toBeTruthy()
  Reflect.deleteProperty(globalThis, 'requestIdleCallback')
})
