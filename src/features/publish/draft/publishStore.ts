import {createStore} from '@/platform/createStore'
import type {MediaEdit, PublishMedia} from '../publishMedia'
import {emptyDraft, type PublishDraft} from './publishDraft'

type PublishState = {
  /** The post in progress. */
  draft: PublishDraft
  /** The photo that the editor shows. After a removal it may lie beyond the last. */
  editIndex: number
  /** The album adds to the post, which it would otherwise begin. */
  addingMore: boolean
  start: (draft: PublishDraft) => void
  update: (changes: Partial<PublishDraft>) => void
  setMedia: (media: readonly PublishMedia[]) => void
  updateEdit: (index: number, changes: Partial<MediaEdit>) => void
  setEditIndex: (index: number) => void
  setAddingMore: (addingMore: boolean) => void
}

export const usePublishStore = createStore<PublishState>(({getState, setState}) => ({
  draft: emptyDraft('media', {type: 'profile'}),
  editIndex: 0,
  addingMore: false,
  start: draft => setState({draft, editIndex: 0, addingMore: false}),
  update: changes => setState(({draft}) => ({draft: {...draft, ...changes}})),
  setMedia: media => getState().update({media}),
  updateEdit(index, changes) {
    const {draft, setMedia} = getState()
    setMedia(
      draft.media.map((medium, position) =>
        position === index ? {...medium, edit: {...medium.edit, ...changes}} : medium,
      ),
    )
  },
  setEditIndex: editIndex => setState({editIndex}),
  setAddingMore: addingMore => setState({addingMore}),
}))
