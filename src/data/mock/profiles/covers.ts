import type {ImageSource} from '@/data/repositories/records/images'
import {mockListedClustersOf} from '../clusters/clusterDetails'
import {ME} from '../people'

type ProfileCover = {image: ImageSource} | {elementId: string} | null

let myCover: ProfileCover = null

/** Others show the cover of their newest collection; the signed-in user the one that was chosen. */
export function mockProfileCover(userId: string): ProfileCover {
  if (userId === ME.id) return myCover
  const image = mockListedClustersOf(userId)[0]?.cover
  return image ? {image} : null
}

export function setMyCover(cover: ProfileCover) {
  myCover = cover
}

export function takeOffMyCover(elementId: string) {
  if (myCover && 'elementId' in myCover && myCover.elementId === elementId) myCover = null
}
