import {onAppStateChange} from '@/platform/device'
import {type ChangeOutcome, createChangeQueue} from './changeQueue'
import {DEFAULT_CONTENT_FILTERING, useContentFilterStore} from './contentFiltering'
import {isAdult} from './isAdult'
import type {ContentFilterLevel, ContentFilterSettings} from './records/account'
import {repositories} from './repositories'
import {onSignOut} from './session/onSignOut'
import {useSessionStore} from './session/sessionStore'

/** Whose levels are in force, or on their way. */
let loadedFor: string | null = null
let latestLoad = Promise.resolve()
let isGrownUp = false

const levels = createChangeQueue<ContentFilterSettings>(DEFAULT_CONTENT_FILTERING, {
  // The service takes all levels at once: sent too early, the defaults would replace the others.
  async prepare() {
    await latestLoad
    if (!loadedFor) await loadContentFilter()
    if (!loadedFor) throw new Error('The levels so far are not known')
  },
  async send(settings) {
    await repositories.account.updateContentFiltering(settings).catch(async failure => {
      if (!(await hasArrived(settings))) throw failure
    })
    return () => settings
  },
  show: settings => useContentFilterStore.getState().setSettings(allowedFor(settings)),
})

/** Only the answer may have got lost, and not the change. */
async function hasArrived(settings: ContentFilterSettings): Promise<boolean> {
  try {
    const {explicit, suggestive, aiGenerated} = await repositories.account.getContentFiltering()
    return (
      explicit === settings.explicit &&
      suggestive === settings.suggestive &&
      aiGenerated === settings.aiGenerated
    )
  } catch {
    // They are read anew before the next change, or when the user returns to the app.
    loadedFor = null
    return false
  }
}

/** Whatever is stored, explicit content is at least blurred for all who are not known as adults. */
function allowedFor(settings: ContentFilterSettings): ContentFilterSettings {
  const isTooMuch = !isGrownUp && settings.explicit === 'Show'
  return isTooMuch ? {...settings, explicit: 'Blur'} : settings
}

/** Shows the new level at once, and the old one again if the service refuses. */
export function changeContentFilter(
  category: keyof ContentFilterSettings,
  level: ContentFilterLevel,
): Promise<ChangeOutcome> {
  return levels.change(settings => ({...settings, [category]: level}))
}

/** Call it again when the user has told their birthday. Keeps what is in force if it fails. */
export function loadContentFilter(): Promise<void> {
  latestLoad = load()
  return latestLoad
}

async function load() {
  const userId = signedInUserId()
  if (!userId) return
  loadedFor = userId
  const {account} = repositories
  const answers = Promise.allSettled([account.getContentFiltering(), account.getAccountDetails()])
  await levels.renew(
    answers.then(([settings, details]) => {
      if (signedInUserId() === userId) {
        isGrownUp = details.status === 'fulfilled' && isAdult(details.value.birthday)
        if (settings.status === 'rejected') loadedFor = null
      }
      return known => (settings.status === 'fulfilled' ? settings.value : known)
    }),
  )
}

/** Has the levels of whoever is signed in, from the start of the app on. */
export function keepContentFilterLoaded() {
  const loadIfMissing = () => {
    if (signedInUserId() !== loadedFor) void loadContentFilter()
  }
  loadIfMissing()
  useSessionStore.subscribe(loadIfMissing)
  // An app that started without a network gets them later.
  onAppStateChange(isActive => isActive && loadIfMissing())
}

function signedInUserId(): string | null {
  return useSessionStore.getState().user?.id ?? null
}

onSignOut(() => {
  loadedFor = null
  isGrownUp = false
  levels.restart(DEFAULT_CONTENT_FILTERING)
})
