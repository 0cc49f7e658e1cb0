import type {BottomTabBarProps} from '@react-navigation/bottom-tabs'
import type {ReactNode} from 'react'
import {createStore} from '../createStore'

const TAB_BAR_TOAST_DURATION = 3000

export type ClusterBarAction = {
  key: string
  /** Shown under the icon and read out. */
  label: string
  icon: ReactNode
  onPress: () => void
  disabled?: boolean
}

export type ClusterBarVariant = 'cluster' | 'organize' | 'see-similar'

export type ElementBarActions = {
  elementId: string
  saved: boolean
  onSave: () => void
  onShare: () => void
  onMore: () => void
  /** Set while the page is scrolled down: the bar then offers the way back up instead. */
  scrollToTop: (() => void) | null
}

export type ScrollToTopBar = {onPress: () => void}

export type BarMessage = {
  type: 'success' | 'error'
  text: string
  imageUrl?: string
  actionText?: string
  onPress?: () => void
}

/** What the focused screen puts into the bar, in place of the tabs: one thing at a time. */
type BarContent = {
  clusterActions: ClusterBarAction[] | null
  clusterBarWidth: number | null
  clusterBarVariant: ClusterBarVariant
  elementActions: ElementBarActions | null
  scrollToTopBar: ScrollToTopBar | null
  barOwner: string | null
}

type TabBarState = BarContent & {
  tabNavProps: BottomTabBarProps | null
  hidden: boolean
  hideRequests: number
  searchOpen: boolean
  barMessage: BarMessage | null

  setTabNavProps: (props: BottomTabBarProps) => void
  setHidden: (hidden: boolean) => void
  /** Returns the function that takes the request back. */
  requestHide: () => () => void
  setSearchOpen: (open: boolean) => void
  setClusterActions: (
    actions: ClusterBarAction[] | null,
    options?: {width?: number; variant?: ClusterBarVariant},
    owner?: string,
  ) => void
  setElementActions: (actions: ElementBarActions | null, owner?: string) => void
  setScrollToTopBar: (bar: ScrollToTopBar | null, owner?: string) => void
  showBarMessage: (message: BarMessage, duration?: number) => void
  clearBarMessage: () => void
  /** Clears the content unless another screen has put its own there meanwhile. */
  releaseBar: (owner: string) => void
}

const noContent: BarContent = {
  clusterActions: null,
  clusterBarWidth: null,
  clusterBarVariant: 'cluster',
  elementActions: null,
  scrollToTopBar: null,
  barOwner: null,
}

let messageTimer: ReturnType<typeof setTimeout> | undefined

export const useTabBarStore = createStore<TabBarState>(({getState, setState}) => {
  function countHideRequest(difference: 1 | -1) {
    const hideRequests = Math.max(0, getState().hideRequests + difference)
    setState({hideRequests, hidden: hideRequests > 0})
  }

  return {
    ...noContent,
    tabNavProps: null,
    hidden: false,
    hideRequests: 0,
    searchOpen: false,
    barMessage: null,

    setTabNavProps: tabNavProps => setState({tabNavProps}),
    setHidden: hidden => setState({hidden}),

    requestHide() {
      countHideRequest(1)
      let isHeld = true
      return () => {
        if (isHeld) countHideRequest(-1)
        isHeld = false
      }
    },

    setSearchOpen: searchOpen => setState({searchOpen}),

    setClusterActions(clusterActions, options = {}, owner) {
      if (!clusterActions) return setState(noContent)
      const {width = null, variant = 'cluster'} = options
      setState({
        ...noContent,
        clusterActions,
        clusterBarWidth: width,
        clusterBarVariant: variant,
        barOwner: owner ?? null,
      })
    },

    setElementActions(elementActions, owner) {
      setState({
        elementActions,
        clusterActions: null,
        clusterBarWidth: null,
        scrollToTopBar: null,
        barOwner: (elementActions && owner) ?? null,
      })
    },

    setScrollToTopBar(scrollToTopBar, owner) {
      setState({
        scrollToTopBar,
        clusterActions: null,
        clusterBarWidth: null,
        elementActions: null,
        barOwner: (scrollToTopBar && owner) ?? null,
      })
    },

    showBarMessage(message, duration = TAB_BAR_TOAST_DURATION) {
      clearTimeout(messageTimer)
      const {onPress} = message
      const pressAfterClearing = () => {
        getState().clearBarMessage()
        onPress?.()
      }
      setState({barMessage: {...message, onPress: onPress && pressAfterClearing}})
      messageTimer = setTimeout(() => setState({barMessage: null}), duration)
    },

    clearBarMessage() {
      clearTimeout(messageTimer)
      setState({barMessage: null})
    },

    releaseBar(owner) {
      if (getState().barOwner === owner) setState(noContent)
    },
  }
})
