/** Where a user's action started, as the service counts it. */
export const INTERACTION_SOURCE = {
  Unspecified: 'UNSPECIFIED',
  ForYou: 'FOR_YOU',
  Following: 'FOLLOWING',
  Explore: 'EXPLORE',
  Featured: 'FEATURED',
  Search: 'SEARCH',
  SimilarElements: 'SIMILAR_ELEMENTS',
  ClusterRecommendations: 'CLUSTER_RECOMMENDATIONS',
  Canvas: 'CANVAS',
  ProfileOwn: 'PROFILE_OWN',
  ProfileOther: 'PROFILE_OTHER',
  ProfileBrand: 'PROFILE_BRAND',
  CollectionOwn: 'COLLECTION_OWN',
  CollectionOther: 'COLLECTION_OTHER',
  AllElements: 'ALL_ELEMENTS',
  Activity: 'ACTIVITY',
} as const
export type InteractionSource = (typeof INTERACTION_SOURCE)[keyof typeof INTERACTION_SOURCE]

export type InteractionAttribution = {
  source?: InteractionSource
  slateId?: string | null
  contextId?: string | null
  includeGroup?: boolean
}

/** The attribution's fields in the input of a mutation. */
export function attributionInput({
  source = INTERACTION_SOURCE.Unspecified,
  slateId = null,
  contextId = null,
  includeGroup,
}: InteractionAttribution = {}) {
  return {
    userInteractionSource: source,
    slateId,
    contextId,
    ...(includeGroup ? {includeGroup: true as const} : {}),
  }
}
