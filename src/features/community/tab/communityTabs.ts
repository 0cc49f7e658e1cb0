import type {TFunction} from 'i18next'
import {SPOTLIGHT_PAGE_KEY} from '@/data/repositories/records/shop'

export const COMMUNITY_TAB_HOME = 'community-home'
export const COMMUNITY_TAB_EXPLORE = 'community-explore'
export const FIXED_COMMUNITY_TABS = [
  COMMUNITY_TAB_HOME,
  COMMUNITY_TAB_EXPLORE,
  SPOTLIGHT_PAGE_KEY,
] as const

export type CommunityTabKey = (typeof FIXED_COMMUNITY_TABS)[number]

export function communityTabTitle(key: CommunityTabKey, t: TFunction): string {
  if (key === COMMUNITY_TAB_HOME) return t('community.tab.home')
  return t(key === COMMUNITY_TAB_EXPLORE ? 'community.tab.explore' : 'shop.tabSpotlight')
}
