import type {Texts} from '../texts'

export const verifiedProfile: Texts['verifiedProfile'] = {
  bioSeeMoreSuffix: '.... Ver más',
}
