import {act, renderHook} from '@testing-library/react'
import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {aScreen} from '@/platform/testing/aScreen'
import {emptyDraft} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {usePicks} from './usePicks'

const aPhoto = (id: string): PhotoItem => {
  return {
    id,
    uri: `file:///${id}`,
    filename: id,
    mediaType: 'photo',
    width: 4,
    height: 3,
    duration: 0,
  }
}

function openAlbum(isAdding: boolean) {
  const {Screen, leaveAndReturn} = aScreen()
  const {result} = renderHook(() => usePicks(isAdding), {wrapper: Screen})
  return {
    leaveAndReturn,
    pick: (...ids: string[]) => ids.forEach(id => act(() => result.current.toggle(aPhoto(id)))),
    goOn: () => act(() => result.current.placeInPost()),
  }
}
const {start, setMedia, updateEdit} = usePublishStore.getState()
const post = () => usePublishStore.getState().draft.media
const ids = () => post().map(({id}) => id)

it('takes up the post as the user has left it, and keeps its edits', async () => {
  start(emptyDraft('media', {type: 'profile'}))
  const album = openAlbum(false)
  album.pick('vase', 'pear', 'lamp')
  album.goOn()
  updateEdit(2, {filter: 'mono'})
  setMedia([...post()].reverse().filter(({id}) => id !== 'pear'))
  const laterAlbum = openAlbum(true)
  laterAlbum.pick('sea')
  laterAlbum.goOn()
  expect(ids()).toEqual(['lamp', 'vase', 'sea'])

  await album.leaveAndReturn()
  album.pick('vase', 'tent')
  album.goOn()
  expect(ids()).toEqual(['lamp', 'sea', 'tent'])
  expect(post()[0]?.edit.filter).toBe('mono')
})
