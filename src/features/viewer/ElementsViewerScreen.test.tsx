import {service} from '@/data/repositories/testing/service'
import {fireEvent, screen} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aTile} from '@/data/repositories/testing/aTile'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ElementsViewerScreen} from './ElementsViewerScreen'
import {useElementViewerStore, type ViewerElement} from './opening/elementViewerStore'

beforeAll(async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
})
beforeEach(service.reset)

function open(element: ViewerElement) {
  const viewer = {viewerId: 'viewer', elements: [element], initialIndex: 0}
  useElementViewerStore.getState().openViewer(viewer)
  renderScreen('ElementsViewer', ElementsViewerScreen, {viewerId: 'viewer', elementId: element.id})
}

function serviceKnows(id: string, caption: string) {
  const media = [{__typename: 'StaticImage', url: 'pot.jpg', width: 3, height: 4}]
  const element = {__typename: 'MediaElementTile', id, generatedCaption: {text: caption}}
  service.answers({
    ElementDetailsById: {elementView: {__typename: 'MultiMediaElementView', element, media}},
    ElementSavedState: {areSavedToLibrary: [false]},
    ElementGroupMembers: {elementView: null},
  })
}

const picture = () => screen.queryByRole('img', {name: 'Photo'})

it.each([
  {title: 'keeps the picture of a tile', element: aTile('clay'), hasPicture: true},
  {title: 'shows nothing of an element that no list has shown', element: {id: 'kiln'}},
])(
  '$title while its details cannot be read, and reads them when asked again',
  async ({element, hasPicture = false}) => {
    open(element)
    const retry = await screen.findByRole('button', {name: 'Retry'})
    expect(picture() !== null).toBe(hasPicture)

    serviceKnows(element.id, 'Wet clay')
    fireEvent.click(retry)
    await screen.findByLabelText('Wet clay')
    expect(picture()).not.toBeNull()
    expect(screen.queryByRole('button', {name: 'Retry'})).toBeNull()
  },
)
