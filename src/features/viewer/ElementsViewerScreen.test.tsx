import {refusal, service} from '@/data/repositories/testing/service'
import {act, fireEvent, screen} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aTile} from '@/data/repositories/testing/aTile'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ElementsViewerScreen} from './ElementsViewerScreen'
import {useElementViewerStore} from './opening/elementViewerStore'

const media = [{__typename: 'StaticImage', url: 'pot.jpg', width: 3, height: 4}]
const element = {__typename: 'MediaElementTile', id: 'clay', generatedCaption: {text: 'Wet clay'}}
const clay = {elementView: {__typename: 'MultiMediaElementView', element, media}}

it('asks to try again while it could read nothing, and later keeps what it shows', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
  const {openViewer, setCurrentIndex} = useElementViewerStore.getState()
  openViewer({viewerId: 'viewer', elements: [aTile('clay'), aTile('kiln')], initialIndex: 0})
  renderScreen('ElementsViewer', ElementsViewerScreen, {viewerId: 'viewer', elementId: 'clay'})
  const retry = await screen.findByRole('button', {name: 'Retry'})

  service.answers({
    ElementDetailsById: ({id}) => (id === 'clay' ? clay : refusal({})),
    ElementSavedState: {areSavedToLibrary: [false]},
    ElementGroupMembers: {elementView: null},
  })
  fireEvent.click(retry)
  await screen.findByLabelText('Wet clay')

  act(() => setCurrentIndex('viewer', 1))
  await expect(screen.findByRole('button', {name: 'Retry'})).rejects.toThrow('Unable to find')
})
