import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {Pressable} from 'react-native'
import type {ElementDetails} from '@/data/repositories/records/elements'
import '@/platform/localisation'
import * as photoLibrary from '@/platform/photos/photoLibrary'
import {renderScreen} from '@/ui/testing/renderScreen'
import {activeElementId} from '../zoom/zoomState'
import {useElementActions} from './useElementActions'

const details: ElementDetails = {
  id: 'trip',
  images: [{uri: 'boat.jpg'}, {uri: 'pier.jpg'}, {uri: 'gull.jpg'}],
  aspectRatio: 1,
  isVideo: false,
  saved: false,
}

function Viewer() {
  const viewedFrom = {source: 'FOR_YOU', slateId: null, contextId: null} as const
  const {download} = useElementActions({tile: {id: 'trip'}, details, viewedFrom})
  return <Pressable role="button" onPress={() => download?.()} />
}

it('downloads the picture that is in view, of several', async () => {
  const add = jest.spyOn(photoLibrary, 'addToPhotoLibrary').mockResolvedValue()
  renderScreen('ElementsViewer', Viewer, {viewerId: 'viewer', elementId: 'trip'})
  activeElementId.set('trip:2')
  await act(async () => fireEvent.click(screen.getByRole('button')))
  await waitFor(() => expect(add).toHaveBeenCalledWith('gull.jpg'))
})
