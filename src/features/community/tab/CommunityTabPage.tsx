import {memo} from 'react'
import {useTranslation} from 'react-i18next'
import {
  syncPinnedCommunities,
  usePinnedCommunities,
} from '@/data/repositories/pinned-communities/pinnedCommunities'
import {SPOTLIGHT_PAGE_KEY} from '@/data/repositories/records/shop'
import {headerListId, useCollapsibleHeaderList} from '@/ui/header'
import {FeedPostList} from '../posts/FeedPostList'
import {COMMUNITY_TAB_EXPLORE, COMMUNITY_TAB_HOME, type CommunityTabKey} from './communityTabs'
import {JoinedCommunitiesRow} from './JoinedCommunitiesRow'
import {SpotlightPage} from './SpotlightPage'
import type {TabPage} from './TabPage'

type CommunityTabPageProps = Omit<TabPage, 'pagerActive'> & {
  pageKey: CommunityTabKey
  isSelected: boolean
  isFocused: boolean
}

export const CommunityTabPage = memo(function CommunityTabPage({
  pageKey,
  isSelected,
  isFocused,
  ...page
}: CommunityTabPageProps) {
  if (pageKey === SPOTLIGHT_PAGE_KEY) return <SpotlightPage {...page} pagerActive={isSelected} />
  const Page = pageKey === COMMUNITY_TAB_HOME ? CommunityHomePage : ExplorePage
  return <Page {...page} pagerActive={isSelected && isFocused} />
})

const JOINED = {kind: 'channel', channel: 'communities:joined'} as const
const ALL = {kind: 'channel', channel: 'communities:all'} as const

function CommunityHomePage({headerHeight, headerChrome, ...page}: TabPage) {
  const {t} = useTranslation()
  const {mine, others} = usePinnedCommunities()
  const list = useCollapsibleHeaderList(headerChrome, headerListId(COMMUNITY_TAB_HOME))
  const hasNone = mine.length === 0

  return (
    <FeedPostList
      // With the first community joined, another list begins.
      key={hasNone ? 'none' : 'some'}
      {...page}
      {...list}
      source={JOINED}
      except={others}
      contextKey={JOINED.channel}
      contentKey={mine.map(({id}) => id).join(' ')}
      topInset={headerHeight}
      header={<JoinedCommunitiesRow communities={mine} />}
      onRefresh={() => void syncPinnedCommunities()}
      emptyText={t(hasNone ? 'community.homeEmpty' : 'community.exploreEmpty')}
    />
  )
}

function ExplorePage({headerHeight, headerChrome, ...page}: TabPage) {
  const {t} = useTranslation()
  const list = useCollapsibleHeaderList(headerChrome, headerListId(COMMUNITY_TAB_EXPLORE))

  return (
    <FeedPostList
      {...page}
      {...list}
      source={ALL}
      contextKey={ALL.channel}
      topInset={headerHeight}
      emptyText={t('community.exploreEmpty')}
    />
  )
}
