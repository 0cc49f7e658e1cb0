import type {CanvasSource} from './datasets/loadBaseDataset'
import {useBaseDataset} from './datasets/useBaseDataset'
import {useForYouDataset} from './datasets/useForYouDataset'
import {useSimilarDataset} from './datasets/useSimilarDataset'

/** What the canvas lays out: what it was opened with, and from the first tap on, what is similar. */
export function useCanvasDatasets(source: CanvasSource | undefined, isFocused: boolean) {
  const similar = useSimilarDataset()
  const given = useBaseDataset(source)
  const forYou = useForYouDataset({
    enabled: source === undefined && isFocused,
    isFrozen: similar.seedId !== null,
  })
  const {dataset, hasMore, isLoadingMore, loadMore} = similar.dataset
    ? similar
    : source
      ? given
      : forYou

  return {
    dataset,
    hasMore,
    // A world that is about to go needs no further pages.
    isLoadingMore: isLoadingMore || similar.isRefining,
    loadMore,
    isLoading: source ? given.status === 'loading' : forYou.isLoading,
    hasFailed: source ? given.status === 'failed' : forYou.hasFailed,
    retry: source ? given.retry : forYou.retry,
    seedId: similar.seedId,
    /** The world of the seed is there. */
    isSimilar: similar.dataset !== null,
    isRefining: similar.isRefining,
    focusRequest: similar.focusRequest,
    refine: similar.refine,
    showAgain: similar.showAgain,
  }
}
