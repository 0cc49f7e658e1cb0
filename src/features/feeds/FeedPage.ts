import type {GridPage} from '@/ui/feed'

/** What the home screen tells each of its pages. */
export type FeedPage = Required<GridPage> & {
  /** The page is the one that the pager shows. */
  pagerActive: boolean
}
