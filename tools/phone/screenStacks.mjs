/** Which screens exist on the phone, by the rules of react-native-screens on Android. */
export function createScreenStacks() {
  const shownByStack = new Map()

  return {
    /** Shows the screen on top and, if one can see through it, those beneath. */
    arrange({tag, children}) {
      const before = shownByStack.get(tag) ?? []
      const screens = children.filter(({props}) => props.activityState > 0)
      const lowest = screens.findLastIndex(({props}) => props.stackPresentation === 'push')
      const wanted = screens.slice(Math.max(lowest, 0)).map(screen => screen.tag)

      const isLowestNew = !before.includes(wanted[0])
      if (isLowestNew && wanted.some(screen => before.includes(screen))) {
        throw new Error('Fragment already added: a screen was slipped in beneath others')
      }
      const added = isLowestNew ? wanted : wanted.slice(-1)
      shownByStack.set(
        tag,
        wanted.filter(screen => before.includes(screen) || added.includes(screen)),
      )
    },

    isShown: (stack, screen) => shownByStack.get(stack.tag)?.includes(screen.tag) === true,
    isOnTop: (stack, screen) => shownByStack.get(stack.tag)?.at(-1) === screen.tag,
  }
}
