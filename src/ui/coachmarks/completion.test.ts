import {getStorage} from '@/platform/storage'

const storage = getStorage('feature-discovery')

function startApp(): typeof import('./completion') {
  let started: typeof import('./completion') | undefined
  jest.isolateModules(() => {
    started = require('./completion')
  })
  return started as typeof import('./completion')
}

it('takes over what users of an earlier version have learned, once', () => {
  storage.set('featureDiscovery.hasCompletedFeedHoldToSaveHint', true)
  startApp()

  expect(storage.getBoolean('coachmarks.completed.holdToSave')).toBe(true)
  expect(storage.getAllKeys()).not.toContain('featureDiscovery.hasCompletedFeedHoldToSaveHint')

  storage.set('featureDiscovery.hasCompletedViewerSimilarHint', true)
  startApp()
  expect(storage.getBoolean('coachmarks.completed.swipeUpForSimilar')).toBeUndefined()
})

it('remembers a gesture that the user has learned', () => {
  startApp().completeCoachmark('swipeUpForSimilar')

  expect(storage.getBoolean('coachmarks.completed.swipeUpForSimilar')).toBe(true)
})
