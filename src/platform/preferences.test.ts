let mockAppearance: 'light' | 'dark' = 'light'
let mockListeners: (() => void)[] = []

jest.mock('./device', () => ({
  getSystemAppearance: () => mockAppearance,
  onSystemAppearanceChange: (listener: () => void) => mockListeners.push(listener),
}))

type Stored = Record<string, string | boolean>

/** Starts the app's preferences anew, over what an earlier run has stored. */
function start(stored: Stored = {}, legacy: Stored = {}) {
  jest.resetModules()
  mockListeners = []
  const {getStorage} = jest.requireActual<typeof import('./storage')>('./storage')
  const namespaces = {preferences: stored, 'vellix-preferences': legacy}
  for (const [id, values] of Object.entries(namespaces)) {
    const storage = getStorage(id)
    for (const key of storage.getAllKeys()) storage.remove(key)
    for (const [key, value] of Object.entries(values)) storage.set(key, value)
  }
  jest.requireActual('./theme/startTheme')
  const {preferencesStore} = jest.requireActual<typeof import('./preferences')>('./preferences')
  const theme = jest.requireActual<typeof import('./theme')>('./theme')
  return {preferencesStore, getStorage, ...theme}
}

beforeEach(() => {
  mockAppearance = 'light'
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

it.each([
  ['nothing stored', {}, {}, {appearance: 'system', hapticsEnabled: true}],
  [
    'what an earlier version stored elsewhere',
    {},
    {appearance: 'dark', hapticsEnabled: false},
    {appearance: 'dark', hapticsEnabled: false},
  ],
  [
    'both, where the newer counts',
    {preferredAppearance: 'light'},
    {appearance: 'dark'},
    {appearance: 'light', hapticsEnabled: true},
  ],
  ['nonsense', {preferredAppearance: 'pink'}, {}, {appearance: 'system', hapticsEnabled: true}],
])('starts with %s', (_title, stored, legacy, preferences) => {
  const {preferencesStore, getStorage} = start(stored, legacy)

  expect(preferencesStore.get()).toEqual(preferences)
  expect(getStorage('vellix-preferences').getAllKeys()).toEqual([])
})

it('switches to the last of several quick choices only', () => {
  const {preferencesStore, getThemeName} = start()

  preferencesStore.set({appearance: 'dark'})
  preferencesStore.set({appearance: 'system'})
  jest.advanceTimersByTime(50)
  expect(getThemeName()).toBe('light')

  preferencesStore.set({appearance: 'dark'})
  jest.advanceTimersByTime(50)
  expect(getThemeName()).toBe('dark')
})

it('follows the system, unless the user has chosen', () => {
  const {preferencesStore, getThemeName} = start()
  const changeTo = (next: typeof mockAppearance) => {
    mockAppearance = next
    for (const hear of mockListeners) hear()
  }

  changeTo('dark')
  expect(getThemeName()).toBe('dark')

  preferencesStore.set({appearance: 'light'})
  jest.advanceTimersByTime(50)
  changeTo('light')
  changeTo('dark')
  expect(getThemeName()).toBe('light')
})
