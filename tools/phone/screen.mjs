import {createScreenStacks} from './screenStacks.mjs'
import {createSheets} from './sheets.mjs'

/** How long a person takes between two taps. */
const PAUSE_MS = 100
/** Longer than the app waits before it opens a menu. */
const HOLD_MS = 700
const pause = (duration = PAUSE_MS) => new Promise(resolve => setTimeout(resolve, duration))
/** How far the phone's screens and keyboard are behind React. */
const LAG_MS = 30
const SCREEN = {x: 0, y: 0, width: 360, height: 800}

/** Stands in for the native renderer: keeps the tree of views that React makes, and draws nothing. */
export function createScreen() {
  let roots = []
  let sendEvent
  let eventCount = 0
  let inputWithKeyboard
  let readTag
  const measured = new Set()
  const stacks = createScreenStacks()

  /** Whatever the filter leaves out takes its children along. */
  function* views(filter = () => true, parent = {children: roots}) {
    for (const view of parent.children) {
      if (!filter(view, parent)) continue
      yield view
      yield* views(filter, view)
    }
  }
  const isHidden = ({props}) => props.importantForAccessibility === 'no-hide-descendants'
  // Nothing scrolls here, so every page of a pager counts as the one in view.
  const isPage = parent => parent.name === 'AndroidHorizontalScrollContentView'
  const isCovered = (view, parent) =>
    parent.name === 'RNSScreenStack' && !stacks.isShown(parent, view)
  const readableViews = () => [
    ...views((view, parent) => !isCovered(view, parent) && (!isHidden(view) || isPage(parent))),
  ]
  const textOf = ({name, props, children}) =>
    name === 'RCTRawText' ? props.text : children.map(textOf).join('')
  const labelOf = view =>
    view.props.accessibilityLabel ??
    view.props.placeholder ??
    (view.name === 'RCTText' ? textOf(view) : undefined)
  const emit = (view, type, event) => sendEvent(view.handle, type, {target: view.tag, ...event})

  function reportLayouts() {
    for (const view of [...views()]) {
      if (!view.props.onLayout || measured.has(view.tag)) continue
      measured.add(view.tag)
      emit(view, 'topLayout', {layout: SCREEN})
    }
  }

  const sheets = createSheets((tag, type) => {
    const sheet = [...views()].find(view => view.tag === tag)
    if (sheet) emit(sheet, type, {index: 0, position: 0, detent: 1})
  })

  const inputs = new Set()
  const sheetContents = new Set()
  /** One after another, as React has committed them. */
  function arrangeScreens(committed) {
    for (const view of [...views(undefined, {children: committed})]) {
      if (view.name === 'RNSScreenStack') stacks.arrange(view)
      if (view.name === 'TrueSheetContainerView' && !sheetContents.has(view.tag)) {
        sheetContents.add(view.tag)
        const sheet = parentOf(view)
        // It may have gone again.
        if (sheet) emit(sheet, 'topMount')
      }
      if (view.name !== 'AndroidTextInput' || inputs.has(view.tag)) continue
      inputs.add(view.tag)
      if (view.props.autoFocus) focus(view)
    }
  }

  /** Android gives the keyboard to nothing in a covered screen, and tells nobody. */
  function focus({tag}) {
    const isOnTop = (view, parent) =>
      parent.name !== 'RNSScreenStack' || stacks.isOnTop(parent, view)
    const input = [...views(isOnTop)].find(view => view.tag === tag)
    if (!input || tag === inputWithKeyboard?.tag) return
    blur(inputWithKeyboard)
    inputWithKeyboard = input
    emit(input, 'topFocus')
  }

  function blur(view) {
    if (!view || view.tag !== inputWithKeyboard?.tag) return
    inputWithKeyboard = undefined
    emit(view, 'topBlur')
  }

  const parentOf = ({tag}) =>
    [...views()].find(({children}) => children.some(child => child.tag === tag))

  /** On Android only what is around a text input can keep it from taking every touch. */
  function touched(view) {
    if (view.name !== 'AndroidTextInput') return view
    let around = parentOf(view)
    while (around && around.props.pointerEvents !== 'none') around = parentOf(around)
    return around ? parentOf(around) : view
  }

  /** Only focusable views hear of presses other than by fingers. */
  const isDeadButton = ({role, accessible, focusable, accessibilityActions, ...props}) =>
    role === 'button' && accessible && !focusable && !accessibilityActions && !isHidden({props})

  const copy = (view, children, props) => ({...view, children, props: {...view.props, ...props}})
  const measure = (_view, callback) => callback(0, 0, SCREEN.width, SCREEN.height, 0, 0)

  return {
    renderer: {
      createNode(tag, name, _root, props, handle) {
        // Only views translate it. Texts would say nothing.
        if (props?.['aria-live']) throw new Error(`${name} needs accessibilityLiveRegion`)
        if (name === 'RCTView' && isDeadButton(props ?? {})) {
          throw new Error(`Screen readers cannot press ${props.accessibilityLabel ?? 'a button'}`)
        }
        return {tag, name, props: props ?? {}, handle, children: []}
      },
      cloneNode: view => copy(view, [...view.children]),
      cloneNodeWithNewProps: (view, props) => copy(view, [...view.children], props),
      cloneNodeWithNewChildren: (view, children = []) => copy(view, [...children]),
      cloneNodeWithNewChildrenAndProps: (view, ...changes) =>
        copy(
          view,
          changes.find(Array.isArray) ?? [],
          changes.find(change => !Array.isArray(change)),
        ),
      appendChild(parent, child) {
        parent.children.push(child)
        return parent
      },
      createChildSet: () => [],
      appendChildToSet: (set, child) => set.push(child),
      completeRoot(_root, set) {
        roots = set
        setTimeout(reportLayouts)
        setTimeout(() => arrangeScreens(set), LAG_MS)
      },
      dispatchCommand(view, command) {
        if (command === 'focus') focus(view)
        if (command === 'blur') blur(view)
      },
      sendAccessibilityEvent({tag}, type) {
        if (type === 'focus') readTag = tag
      },
      registerEventHandler(handler) {
        sendEvent = handler
      },
      measure,
      measureInWindow: measure,
      measureLayout: (view, _relativeTo, _onFail, callback) => measure(view, callback),
      unstable_getCurrentEventPriority: () => 32,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268_435_456,
    },

    sheets,

    /** By which events find their way up. */
    parentOf: child => parentOf(child)?.handle ?? null,

    childrenOf({tag}) {
      const current = [...views()].find(view => view.tag === tag)
      return current?.children.map(({handle}) => handle) ?? []
    },

    hasStarted: () =>
      roots.length > 0 && ![...views()].some(({props}) => props.testID === 'launch-symbol'),
    texts: () =>
      readableViews()
        .filter(({name}) => name === 'RCTText')
        .map(textOf),
    /** The topmost view that is called or reads so. */
    find: label => readableViews().findLast(view => labelOf(view) === label),
    /** While one step gives way to another, a field that nobody sees has the keyboard. */
    inputToTypeInto: () =>
      readableViews().find(
        ({tag, props}) =>
          tag === inputWithKeyboard?.tag && props.importantForAccessibility !== 'no',
      ),

    /** Where the app has sent the screen reader. */
    labelRead: () => [...views()].filter(({tag}) => tag === readTag).map(labelOf)[0],
    /** As screen readers do it, which find a button and not the text in it. */
    activate(label) {
      const isButton = view => view.props.focusable && labelOf(view) === label
      emit(readableViews().findLast(isButton), 'topClick')
    },

    async tap(found, isHeld = false) {
      const view = touched(found)
      const touch = {
        identifier: 0,
        target: view.tag,
        pageX: 5,
        pageY: 5,
        locationX: 5,
        locationY: 5,
      }
      const down = {...touch, timestamp: performance.now()}
      emit(view, 'topTouchStart', {...down, touches: [down], changedTouches: [down]})
      if (isHeld) await pause(HOLD_MS)
      // Before any timer: on a busy machine, it would be a long press.
      else await new Promise(setImmediate)
      const up = {...touch, timestamp: performance.now()}
      emit(view, 'topTouchEnd', {...up, touches: [], changedTouches: [up]})
      await pause()
    },

    async type(input, text) {
      eventCount += 1
      emit(input, 'topChange', {text, eventCount})
      await pause()
    },
  }
}
