import {gql} from '@/data/client/requests'
import {SpotlightUsersDocument} from '@/data/operations/spotlights'
import type {ShopRepository} from '../contracts/ShopRepository'
import {DEFAULT_LIST_PAGE_SIZE} from '../listSizes'
import {toPage} from '../mappers/pages'
import {mapSpotlightUser, spotlightHeroSellers} from '../mappers/shop'
import {SPOTLIGHT_PAGE_KEY} from '../records/shop'
import {requireUserId} from '../session/sessionStore'

export class ApiShopRepository implements ShopRepository {
  async getPageContent(pageKey: string) {
    if (pageKey !== SPOTLIGHT_PAGE_KEY) return {heroSellers: []}

    const variables = {meta: {pageSize: DEFAULT_LIST_PAGE_SIZE}, viewerId: requireUserId()}
    const {spotlightUsers} = await gql(SpotlightUsersDocument, variables)
    return {heroSellers: spotlightHeroSellers(toPage(spotlightUsers, mapSpotlightUser).items)}
  }
}
