import {expo} from '../../app.json'

export const APP_VERSION = expo.version
/** Counts the builds; the store's own version code is another number. */
export const APP_BUILD_NUMBER = '186'
