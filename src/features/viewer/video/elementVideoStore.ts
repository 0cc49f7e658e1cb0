import {createStore} from '@/platform/createStore'

type ElementVideoState = {muted: boolean; setMuted: (muted: boolean) => void}

/** One choice for the videos of all viewers. Every start of the app is silent. */
export const useElementViewerVideoStore = createStore<ElementVideoState>(({setState}) => ({
  muted: true,
  setMuted: muted => setState({muted}),
}))
