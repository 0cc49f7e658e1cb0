import {useCallback} from 'react'
import {type HeroSeller, SPOTLIGHT_PAGE_KEY} from '@/data/repositories/records/shop'
import type {ProfileHeroZoom} from '@/platform/pages/routeParams'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {ShopCategoryPage} from '../shop/ShopCategoryPage'
import type {TabPage} from './TabPage'

/** The shop, whose sellers' cards take off into their profiles. */
export function SpotlightPage(page: TabPage) {
  const openPage = useOpenPage()
  const openSeller = useCallback(
    ({id, cover, name}: HeroSeller, key: string, rect: ProfileHeroZoom['rect']) =>
      openPage(Routes.PROFILE, {
        screen: Routes.VERIFIED_PROFILE,
        params: {userId: id, zoom: {key, rect, cover, name}},
      }),
    [openPage],
  )
  return <ShopCategoryPage {...page} pageKey={SPOTLIGHT_PAGE_KEY} onSellerPress={openSeller} />
}
