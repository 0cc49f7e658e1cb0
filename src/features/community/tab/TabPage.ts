import type {HeaderChrome} from '@/ui/header'

/** What the screen tells each of its pages. */
export type TabPage = {
  pagerActive: boolean
  headerHeight: number
  headerChrome: HeaderChrome
}
