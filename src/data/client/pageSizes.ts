export const FOR_YOU_FEED_INITIAL_PAGE_SIZE = 24
export const FOR_YOU_FEED_PAGE_SIZE = 40
export const FOLLOWING_FEED_INITIAL_PAGE_SIZE = 8
export const FOLLOWING_FEED_PAGE_SIZE = 12
/** Also of a profile's elements and of the histories. */
export const CLUSTER_ELEMENT_PAGE_SIZE = 40
export const SIMILAR_PAGE_SIZE = 24
