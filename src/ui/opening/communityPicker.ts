import {onSignOut} from '@/data/repositories/session/onSignOut'
import {createStore} from '@/platform/createStore'

const usePickerStore = createStore(() => ({open: false}))

/** Shows the sheet in which communities are found and opened. */
export function openCommunityPicker() {
  usePickerStore.setState({open: true})
}

export function closeCommunityPicker() {
  usePickerStore.setState({open: false})
}

export function useCommunityPickerOpen() {
  return usePickerStore(picker => picker.open)
}

onSignOut(closeCommunityPicker)
