import {onSignOut} from '@/data/repositories/session/onSignOut'
import {onAppStateChange} from '@/platform/device'
import {navigationRef} from '@/platform/pages/navigation'
import {hasContent} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {replaceDrafts, saveDraft, type SavedDraft, savedDrafts} from './savedDrafts'

// The phone may end the app while it is away, and a session may expire in the middle of a word. Until
// the user is back, the post in progress therefore lies among the drafts.

const PAGES = ['PublishAlbum', 'PublishEdit', 'PublishCompose']

let draftsBefore: readonly SavedDraft[] | null = null

onAppStateChange(isActive => (isActive ? goOn() : layUnfinishedPostDown()))
onSignOut(keepUnfinishedPost)

/** Its pages go, and nobody has asked for that: it stays a draft. */
export function keepUnfinishedPost() {
  layUnfinishedPostDown()
  draftsBefore = null
}

function layUnfinishedPostDown() {
  const {draft} = usePublishStore.getState()
  if (draftsBefore || !isInProgress() || !hasContent(draft)) return
  draftsBefore = savedDrafts()
  saveDraft(draft)
}

/** For another display size, say, phones make all screens anew. The post's are gone then, and it stays a draft. */
function goOn() {
  if (isInProgress()) takeUnfinishedPostBack()
  else draftsBefore = null
}

/** The user goes on with it, or it has been published meanwhile. */
export function takeUnfinishedPostBack() {
  if (draftsBefore) replaceDrafts(draftsBefore)
  draftsBefore = null
}

function isInProgress(): boolean {
  const stacks = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || []
  return stacks.some(({state}) => state?.routes.some(({name}) => PAGES.includes(name)))
}
