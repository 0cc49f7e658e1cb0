import {memo, useRef} from 'react'
import type {ScrollViewInstance} from 'react-native'
import {type HeaderChrome, headerListId, useCollapsibleHeaderList} from '@/ui/header'
import {CHANNEL_FOLLOWING, CHANNEL_FOR_YOU, isServerChannel} from '../channels/channels'
import {ExploreTabContent} from '../explore/ExploreTabContent'
import type {FeedPage} from '../FeedPage'
import {FollowingFeed} from '../following/FollowingFeed'
import {ForYouFeed} from '../for-you/ForYouFeed'

export type HomePageProps = Pick<FeedPage, 'headerHeight' | 'onOpenViewer'> & {
  channelKey: string
  isSelected: boolean
  /** Selected, and covered by no other screen. */
  isActive: boolean
  headerChrome: HeaderChrome
  onRevealHeader: () => void
}

export const HomePage = memo(function HomePage({
  isMounted,
  ...page
}: HomePageProps & {isMounted: boolean}) {
  return isMounted ? <ChannelPage {...page} /> : null
})

function ChannelPage({
  channelKey,
  isSelected,
  isActive,
  headerChrome,
  headerHeight,
  onRevealHeader,
  onOpenViewer,
}: HomePageProps) {
  const listRef = useRef<ScrollViewInstance>(null)
  const list = useCollapsibleHeaderList(headerChrome, headerListId(channelKey), listRef)
  const page = {...list, listRef, headerHeight, onOpenViewer, pagerActive: isSelected}

  switch (channelKey) {
    case CHANNEL_FOR_YOU:
      return <ForYouFeed {...page} isActive={isActive} onRevealHeader={onRevealHeader} />
    case CHANNEL_FOLLOWING:
      return <FollowingFeed {...page} />
    default:
      return (
        <ExploreTabContent
          {...page}
          tabKey={channelKey}
          channel={isServerChannel(channelKey) ? channelKey : undefined}
        />
      )
  }
}
