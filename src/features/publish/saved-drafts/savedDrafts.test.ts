import {useClusterStore} from '@/data/repositories/clusterStore'
import '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {getStorage, writeJson} from '@/platform/storage'
import {emptyDraft} from '../draft/publishDraft'
import {defaultEdit} from '../publishMedia'
import './draftsWithoutCluster'
import {deleteDraft, MAX_DRAFTS, saveDraft, savedDrafts} from './savedDrafts'

const aDraft = (title: string, draftId: string | null = null) => {
  return {...emptyDraft('media', {type: 'profile'}), title, draftId}
}
const titles = () => savedDrafts().map(({title}) => title)

beforeEach(() => {
  useSessionStore.getState().signIn(aUser('ann'))
  for (const {draftId} of savedDrafts()) deleteDraft(draftId)
})

it('keeps the newest first, each only once, and no more than there is room for', () => {
  const first = saveDraft(aDraft('first'))
  saveDraft(aDraft('second'))
  expect(saveDraft(aDraft('first, changed', first))).toBe(first)
  expect(titles()).toEqual(['first, changed', 'second'])

  for (let count = 2; count < MAX_DRAFTS; count++) saveDraft(aDraft('another'))
  saveDraft(aDraft('newest'))
  expect(titles()).toHaveLength(MAX_DRAFTS)
  expect(titles()[0]).toBe('newest')
  expect(titles()).not.toContain('second')
})

it('shows each user their own, also after they have left', () => {
  saveDraft(aDraft('by Ann'))
  useSessionStore.getState().signOut()
  expect(titles()).toEqual([])

  useSessionStore.getState().signIn(aUser('ben'))
  expect(titles()).toEqual([])
  useSessionStore.getState().signIn(aUser('ann'))
  expect(titles()).toEqual(['by Ann'])
})

it('shows the drafts beside one in which another version of the app kept something else', () => {
  const odd = {...aDraft('odd', 'd-1'), body: null, note: undefined, media: [null, {id: 'photo'}]}
  const drafts = [odd, {...aDraft('odder', 'd-2'), media: 'none'}, aDraft('sound', 'd-3')]
  writeJson(getStorage('publish-drafts'), 'drafts:cleo', drafts)
  useSessionStore.getState().signIn(aUser('cleo'))

  expect(savedDrafts()).toEqual([
    {...aDraft('odd', 'd-1'), media: [{id: 'photo', edit: defaultEdit()}]},
    aDraft('odder', 'd-2'),
    aDraft('sound', 'd-3'),
  ])
})

it('admits that a phone without room keeps nothing', () => {
  const write = jest.spyOn(getStorage('publish-drafts'), 'set').mockImplementation(() => {})
  expect(saveDraft(aDraft('too much'))).toBeNull()
  write.mockRestore()
  expect(titles()).toEqual([])
})

it('leads what was meant for a deleted collection to the profile', () => {
  for (const clusterId of ['tea', 'light']) {
    saveDraft(emptyDraft('media', {type: 'cluster', clusterId}))
  }
  useClusterStore.getState().addDeletedClusterId('tea')

  const targets = savedDrafts().map(({target}) => target)
  expect(targets).toEqual([{type: 'cluster', clusterId: 'light'}, {type: 'profile'}])
})
