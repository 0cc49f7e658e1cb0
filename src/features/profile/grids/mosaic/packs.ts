import {assetNumber} from '@/platform/pictures/assetNumber'

const PICTURES = [
  [
    assetNumber(require('../../../../../assets/images/profile/packs/pack-1-1.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-1-2.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-1-3.jpg')),
  ],
  [
    assetNumber(require('../../../../../assets/images/profile/packs/pack-2-1.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-2-2.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-2-3.jpg')),
  ],
  [
    assetNumber(require('../../../../../assets/images/profile/packs/pack-3-1.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-3-2.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-3-3.jpg')),
  ],
  [
    assetNumber(require('../../../../../assets/images/profile/packs/pack-4-1.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-4-2.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-4-3.jpg')),
  ],
  [
    assetNumber(require('../../../../../assets/images/profile/packs/pack-5-1.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-5-2.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-5-3.jpg')),
  ],
  [
    assetNumber(require('../../../../../assets/images/profile/packs/pack-6-1.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-6-2.jpg')),
    assetNumber(require('../../../../../assets/images/profile/packs/pack-6-3.jpg')),
  ],
] as [number, number, number][]

/** What fills the two halves of the mosaic, from top to bottom. */
export type Pack = {left: number[]; right: number[]}

/** One picture beside two, by turns on either side. */
export const PACKS: readonly Pack[] = PICTURES.map(([one, two, three], place) =>
  place % 2 === 0 ? {left: [one], right: [two, three]} : {left: [one, two], right: [three]},
)
