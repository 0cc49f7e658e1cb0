import {runInNewContext} from 'node:vm'
import {workletsModule} from './worklets.mjs'

/** Whatever is asked of it, is there, can be called and gives more of its kind. */
const anything = () =>
  new Proxy(() => {}, {
    apply: anything,
    has: () => true,
    get(target, name) {
      if (name in target) return target[name]
      if (name === Symbol.toPrimitive) return () => 1
      // Else it would pass for a promise, a React element or a node of the page.
      const isTelling = ['then', 'toJSON', '$$typeof', 'nodeType', 'prototype'].includes(name)
      return typeof name === 'symbol' || isTelling ? undefined : anything()
    },
  })

/** A native module with these members, and anything else besides. */
const moduleWith = members =>
  new Proxy(members, {
    get: (_target, name) => (Object.hasOwn(members, name) ? members[name] : anything()[name]),
  })
const constants = values => moduleWith({getConstants: () => values})

const window = {width: 1080, height: 2400, scale: 3, fontScale: 1, densityDpi: 480}
const reactNativeVersion = {major: 0, minor: 88, patch: 2}

const NEW_SCREENS_MS = 50

class NativeObject {
  addListener() {
    return {remove() {}}
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
}

/** What the phone's engine knows beside the language itself. */
const ENGINE_GLOBALS = `console setTimeout clearTimeout setInterval clearInterval
  TextEncoder TextDecoder atob btoa`.split(/\s+/)
const KNOWN_INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales']
/** What the phone's engine lacks of the language. The linter refuses the likely ones in our code. */
const MISSING_GLOBALS = ['SharedArrayBuffer', 'Atomics', 'Float16Array']
const MISSING_MEMBERS = [
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted']],
  [RegExp, ['escape']],
  [ArrayBuffer.prototype, ['resize', 'transfer', 'transferToFixedLength']],
]

/** Takes away what Node has and the phone's engine has not: it has to come from the bundle. */
function forgetNode() {
  const language = runInNewContext('Object.getOwnPropertyNames(globalThis)')
  const known = new Set([...language, ...ENGINE_GLOBALS])
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (!known.has(name) || MISSING_GLOBALS.includes(name)) delete globalThis[name]
  }
  for (const [owner, names] of MISSING_MEMBERS) {
    for (const name of names) delete owner[name]
  }
  for (const name of Object.getOwnPropertyNames(Intl)) {
    if (!KNOWN_INTL.includes(name)) delete Intl[name]
  }
}

/** Puts in place what a phone gives the app. Returns what the phone does once the app's code has run. */
export function installNativeSide({screen, stored}) {
  const {queueMicrotask, setTimeout, clearTimeout} = globalThis
  const now = performance.now.bind(performance)
  forgetNode()

  const modules = {
    PlatformConstants: constants({Version: 35, Release: '15', reactNativeVersion}),
    DeviceInfo: constants({
      Dimensions: {windowPhysicalPixels: window, screenPhysicalPixels: window},
      isEdgeToEdge: true,
    }),
    I18nManager: constants({isRTL: false}),
    AppState: constants({initialAppState: 'active'}),
    Appearance: moduleWith({getColorScheme: () => 'light'}),
    NativeMicrotasksCxx: {queueMicrotask},
    NativePerformanceCxx: moduleWith({now}),
    NativeIdleCallbacksCxx: {
      requestIdleCallback: task => setTimeout(task, 5, {timeRemaining: () => 20}),
      cancelIdleCallback: clearTimeout,
    },
    NativeDOMCxx: moduleWith({
      getParentNode: screen.parentOf,
      getChildNodes: screen.childrenOf,
      measureInWindow: (_view, callback) => callback(0, 0, 360, 800),
      getBoundingClientRect: () => [0, 0, 360, 60],
    }),
    NitroModules: {install() {}},
    TrueSheetModule: screen.sheets,
    // Without it, the switches of the framework stand as they do by default.
    NativeReactNativeFeatureFlagsCxx: null,
  }

  const findModule = name => (name in modules ? modules[name] : anything())
  const callableModules = {}
  Object.assign(globalThis, {
    window: globalThis,
    global: globalThis,
    RN$Bridgeless: true,
    RN$registerCallableModule(name, create) {
      callableModules[name] = create
    },
    HermesInternal: {hasPromise: () => true, getRuntimeProperties: () => ({})},
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy({}, {get: (_target, name) => findModule(name)}),
    nativeFabricUIManager: moduleWith(screen.renderer),
    nativePerformanceNow: now,
    requestAnimationFrame: draw => setTimeout(() => draw(now()), 16),
    cancelAnimationFrame: clearTimeout,
    __workletsModuleProxy: moduleWith(workletsModule),
    __reanimatedModuleProxy: anything(),
    _REANIMATED_IS_REDUCED_MOTION: true,
    NitroModulesProxy: {
      version: '0.37.2',
      createHybridObject: () => moduleWith({createMMKV: ({id}) => createStorage(stored[id])}),
    },
    expo: {
      EventEmitter: NativeObject,
      NativeModule: NativeObject,
      SharedObject: NativeObject,
      SharedRef: NativeObject,
      getViewConfig: () => ({validAttributes: {}, directEventTypes: {}}),
      modules: new Proxy({}, {get: (_target, name) => createExpoModule(name)}),
    },
  })
  let rootTag = 1
  const show = () =>
    callableModules.AppRegistry().runApplication('main', {rootTag, initialProps: {}})
  const tellState = state =>
    callableModules.RCTDeviceEventEmitter().emit('appStateDidChange', {app_state: state})

  return {
    startApp() {
      endUpdateCheck()
      show()
    },
    pressBack: () => callableModules.RCTDeviceEventEmitter().emit('hardwareBackPress', {}),
    /** Away, and back to screens that the phone has made anew, as it does for another display size. */
    async returnToNewScreens() {
      tellState('background')
      globalThis.RN$stopSurface(rootTag)
      await new Promise(resolve => setTimeout(resolve, NEW_SCREENS_MS))
      rootTag += 10
      show()
      tellState('active')
    },
  }
}

function createStorage(entries = {}) {
  const values = new Map(Object.entries(entries))
  const read = type => key => (typeof values.get(key) === type ? values.get(key) : undefined)
  return {
    getString: read('string'),
    getBoolean: read('boolean'),
    getNumber: read('number'),
    set: (key, value) => void values.set(key, value),
    remove: key => values.delete(key),
    getAllKeys: () => [...values.keys()],
    checkContentChanged() {},
  }
}

const video = {id: '7', uri: 'file:///DCIM/tide.mp4', filename: 'tide.mp4', mediaType: 'video'}

const updateListeners = []
/** The phone is done looking for an update while the app's code still loads. Who comes later misses it. */
function endUpdateCheck() {
  const context = {sequenceNumber: 2, isStartupProcedureRunning: false}
  for (const listener of updateListeners) listener({context})
}

const expoMembers = {
  ExpoUpdates: {
    isEnabled: true,
    isEmbeddedLaunch: true,
    isUsingEmbeddedAssets: true,
    localAssets: {},
    manifestString: '{}',
    commitTime: null,
    initialContext: {sequenceNumber: 1, isStartupProcedureRunning: true, isChecking: true},
    addListener: (_event, listener) => void updateListeners.push(listener),
  },
  ExpoMediaLibrary: {
    MediaType: {photo: 'photo', video: 'video'},
    SortBy: {creationTime: 'creationTime'},
    requestPermissionsAsync: async () => ({granted: true, accessPrivileges: 'all'}),
    getAlbumsAsync: async () => [],
    getAssetsAsync: async () => ({
      assets: [{...video, width: 540, height: 720, duration: 6}],
      endCursor: '1',
      hasNextPage: false,
      totalCount: 1,
    }),
  },
}

function createExpoModule(moduleName) {
  if (moduleName === 'ExponentConstants') return new NativeObject()
  const members = expoMembers[moduleName] ?? {}
  return new Proxy(new NativeObject(), {
    get(module, name) {
      if (Object.hasOwn(members, name)) return members[name]
      if (name in module) return module[name]
      // Classes are there to be extended.
      return /^[A-Z][a-z]/.test(String(name)) ? class extends NativeObject {} : anything()[name]
    },
  })
}
