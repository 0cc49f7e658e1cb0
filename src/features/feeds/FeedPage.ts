import type {GridPage} from '@/ui/feed'

/** What the home screen tells each of its pages. Heads for the viewer go by the element's id. */
export type FeedPage = Required<GridPage> & {
  /** The page is the one that the pager shows. */
  pagerActive: boolean
  onOpenViewer: (viewer: {elementId: string}) => void
}
