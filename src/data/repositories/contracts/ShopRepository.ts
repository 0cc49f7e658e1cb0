import type {ShopPageContent} from '../records/shop'

export type ShopRepository = {
  getPageContent(pageKey: string): Promise<ShopPageContent>
}
