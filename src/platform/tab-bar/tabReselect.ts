import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {createStore} from '../createStore'

const BOTTOM_TABS = ['Home', 'Community', 'Chat', 'Profile'] as const
export type BottomTab = (typeof BOTTOM_TABS)[number]

type ReselectState = {
  /** How often each tab was pressed while it was showing already. */
  tokens: Record<BottomTab, number>
  trigger: (tab: BottomTab) => void
}

export const useTabReselectStore = createStore<ReselectState>(({setState}) => ({
  tokens: {Home: 0, Community: 0, Chat: 0, Profile: 0},
  trigger: tab => setState(({tokens}) => ({tokens: {...tokens, [tab]: tokens[tab] + 1}})),
}))

export function isBottomTabRouteName(name: string): name is BottomTab {
  return BOTTOM_TABS.some(tab => tab === name)
}

type Reselect = {
  token: number
  lastHandledToken: number
  isActive: boolean
  isAtTop: boolean
}

/** A reselect that came while the screen was not active is spent, not kept for later. */
function resolveTabReselect({token, lastHandledToken, isActive, isAtTop}: Reselect) {
  if (token === lastHandledToken || !isActive) return 'none'
  return isAtTop ? 'refresh' : 'scroll-to-top'
}

type ReselectActions = {
  token: number
  isActive: () => boolean
  isAtTop: () => boolean
  refresh: () => void
  scrollToTop: () => void
}

/** Scrolls up, or refreshes what is up there, when the user presses the tab once more. */
export function useTabReselect(actions: ReselectActions) {
  const {token} = actions
  const lastHandledToken = useRef(token)

  const react = useEffectEvent(() => {
    const action = resolveTabReselect({
      token,
      lastHandledToken: lastHandledToken.current,
      isActive: actions.isActive(),
      isAtTop: actions.isAtTop(),
    })
    lastHandledToken.current = token
    if (action === 'refresh') actions.refresh()
    if (action === 'scroll-to-top') actions.scrollToTop()
  })

  useEffect(() => react(), [token])
}

/** How often the tab around the calling screen was pressed again; 0 outside the tabs. */
export function useOwnTabToken(): number {
  const navigation = useNavigation<Navigation>()
  const [foundTab, setFoundTab] = useState<BottomTab>()
  const tab = foundTab ?? findOwnTab(navigation)
  // A screen stays in its tab, though the tab that shows may change.
  if (tab && !foundTab) setFoundTab(tab)
  return useTabReselectStore(({tokens}) => (tab ? tokens[tab] : 0))
}

type Navigation = NavigationProp<ParamListBase>

function findOwnTab(screen: Navigation): BottomTab | undefined {
  let innerKey: string | undefined
  let navigation: Navigation | undefined = screen
  while (navigation) {
    const state = navigation.getState()
    if (!state) return undefined
    if (state.type === 'tab') {
      const own = innerKey && state.routes.find(route => route.state?.key === innerKey)
      const name = (own || state.routes[state.index ?? 0])?.name
      return name && isBottomTabRouteName(name) ? name : undefined
    }
    innerKey = state.key
    navigation = navigation.getParent()
  }
}
