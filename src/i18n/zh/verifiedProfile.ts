import type {Texts} from '../texts'

export const verifiedProfile: Texts['verifiedProfile'] = {
  bioSeeMoreSuffix: '.... 查看更多',
}
