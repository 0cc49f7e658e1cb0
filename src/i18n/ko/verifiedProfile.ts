import type {Texts} from '../texts'

export const verifiedProfile: Texts['verifiedProfile'] = {
  bioSeeMoreSuffix: '.... 더 보기',
}
