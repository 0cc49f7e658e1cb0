import {onSignOut} from '@/data/repositories/session/onSignOut'
import {createStore} from '@/platform/createStore'

export const useHomeDrawerStore = createStore(() => ({open: false}))

export function openHomeDrawer() {
  useHomeDrawerStore.setState({open: true})
}

export function closeHomeDrawer() {
  useHomeDrawerStore.setState({open: false})
}

onSignOut(closeHomeDrawer)
