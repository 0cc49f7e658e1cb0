export const DEFAULT_LIST_PAGE_SIZE = 20
export const ELEMENT_LIST_PAGE_SIZE = 30
/** Lists that are read in one go. */
export const LONG_LIST_PAGE_SIZE = 100
