/** For pictures that may have to be fetched. One that is there already shows at once. */
export const FADE_IN_NEW = {duration: 150, skipOnCacheHit: 'all'} as const
