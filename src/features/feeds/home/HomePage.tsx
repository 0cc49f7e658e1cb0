import {memo, useDeferredValue, useRef} from 'react'
import type {ScrollViewInstance} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import {CHANNEL_FOLLOWING, CHANNEL_FOR_YOU, isServerChannel} from '@/data/repositories/homeChannels'
import {ErrorBoundary} from '@/ui/chrome'
import {FeedErrorState} from '@/ui/feed'
import {type HeaderChrome, headerListId, useCollapsibleHeaderList} from '@/ui/header'
import {ExploreTabContent} from '../explore/ExploreTabContent'
import type {FeedPage} from '../FeedPage'
import {FollowingFeed} from '../following/FollowingFeed'
import {ForYouFeed} from '../for-you/ForYouFeed'
import {PageToCome} from './PageToCome'

export type ChannelPageProps = Pick<FeedPage, 'headerHeight'> & {
  channelKey: string
  isSelected: boolean
  headerChrome: HeaderChrome
  onRevealHeader: () => void
}

type HomePageProps = ChannelPageProps & {
  index: number
  pagerOffset: SharedValue<number>
  isMounted: boolean
}

export const HomePage = memo(function HomePage({
  index,
  pagerOffset,
  isMounted,
  ...page
}: HomePageProps) {
  // A tap shows the page in the very next frame, which is too soon to draw it whole.
  const isDrawn = useDeferredValue(isMounted)
  if (isDrawn) {
    return (
      <ErrorBoundary
        renderFault={tryAgain => <FeedErrorState topInset={page.headerHeight} onRetry={tryAgain} />}
      >
        <ChannelPage {...page} />
      </ErrorBoundary>
    )
  }
  return (
    <PageToCome
      index={index}
      pagerOffset={pagerOffset}
      headerHeight={page.headerHeight}
      isDue={isMounted}
    />
  )
})

function ChannelPage({
  channelKey,
  isSelected,
  headerChrome,
  headerHeight,
  onRevealHeader,
}: ChannelPageProps) {
  const listRef = useRef<ScrollViewInstance>(null)
  const list = useCollapsibleHeaderList(headerChrome, headerListId(channelKey))
  const page = {...list, listRef, headerHeight, pagerActive: isSelected}

  switch (channelKey) {
    case CHANNEL_FOR_YOU:
      return <ForYouFeed {...page} onRevealHeader={onRevealHeader} />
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
