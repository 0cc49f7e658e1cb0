import {service} from '@/data/repositories/testing/service'
import {fireEvent, screen} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aTile} from '@/data/repositories/testing/aTile'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ElementsViewerScreen} from './ElementsViewerScreen'
import {useElementViewerStore} from './opening/elementViewerStore'

it('keeps a picture whose details could not be read, and reads them when asked again', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
  const viewer = {viewerId: 'viewer', elements: [aTile('clay')], initialIndex: 0}
  useElementViewerStore.getState().openViewer(viewer)
  renderScreen('ElementsViewer', ElementsViewerScreen, {viewerId: 'viewer', elementId: 'clay'})

  const retry = await screen.findByRole('button', {name: 'Retry'})
  expect(screen.getByRole('img', {name: 'Photo'})).toBeTruthy()

  const generatedCaption = {text: 'Wet clay'}
  const element = {__typename: 'MediaElementTile', id: 'clay', generatedCaption}
  service.answers({
    ElementDetailsById: {elementView: {__typename: 'MultiMediaElementView', element}},
    ElementSavedState: {areSavedToLibrary: [false]},
    ElementGroupMembers: {elementView: null},
  })
  fireEvent.click(retry)
  await screen.findByLabelText('Wet clay')
  expect(screen.queryByRole('button', {name: 'Retry'})).toBeNull()
})
