import {onSignOut} from '@/data/repositories/session/onSignOut'
import {createStore} from '@/platform/createStore'

type ChannelPanelState = {
  open: boolean
  /** The channel that the home screen shows. */
  activeKey: string | null
  select: ((key: string) => void) | null
}

/** The home screen and the panel above it talk through this. */
export const useChannelPanelStore = createStore<ChannelPanelState>(() => ({
  open: false,
  activeKey: null,
  select: null,
}))

export function openChannelPanel() {
  useChannelPanelStore.setState({open: true})
}

export function closeChannelPanel() {
  useChannelPanelStore.setState({open: false})
}

export function setChannelPanelHandlers(activeKey: string, select: (key: string) => void) {
  useChannelPanelStore.setState({activeKey, select})
}

onSignOut(closeChannelPanel)
