import {createStore} from '@/platform/createStore'

/** The open windows above the root, the topmost last: toasts show in that one. */
export const useToastWindows = createStore<{windows: readonly object[]}>(() => ({windows: []}))

export function enterToastWindow(self: object): () => void {
  useToastWindows.setState(({windows}) => ({windows: [...windows, self]}))
  return () =>
    useToastWindows.setState(({windows}) => ({windows: windows.filter(other => other !== self)}))
}
