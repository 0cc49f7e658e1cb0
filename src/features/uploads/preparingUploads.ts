import {createStore} from '@/platform/createStore'
import {matchesUploadScope, type UploadScope} from './uploadRules'

/** One entry for each caller that is getting media ready. */
const usePreparingStore = createStore<{places: readonly UploadScope[]}>(() => ({places: []}))

/**
 * Shows the uploads' tile before there is anything to queue, as long videos take a while to get
 * ready. Call what it returns as soon as they are queued, or given up.
 * @public
 */
export function beginPreparingUploads(scope: UploadScope): () => void {
  const place = {...scope}
  usePreparingStore.setState(({places}) => ({places: [...places, place]}))
  return () =>
    usePreparingStore.setState(({places}) => ({places: places.filter(other => other !== place)}))
}

export function usePreparingUploads(scope: UploadScope): boolean {
  return usePreparingStore(({places}) => places.some(place => matchesUploadScope(place, scope)))
}
