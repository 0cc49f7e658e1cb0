import type {Texts} from '../texts'

export const verifiedProfile: Texts['verifiedProfile'] = {
  bioSeeMoreSuffix: '.... もっと見る',
}
