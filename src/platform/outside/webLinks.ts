import {STORE_ORIGIN, WEBSITE_ORIGIN} from '../config'

export const WEBSITE_URL = WEBSITE_ORIGIN

export const TERMS_OF_SERVICE_URL = `${WEBSITE_URL}/terms`
export const PRIVACY_POLICY_URL = `${WEBSITE_URL}/privacy`
export const HELP_CENTER_URL = `${WEBSITE_URL}/help`
export const DOWNLOAD_URL = `${WEBSITE_URL}/download`
export const COMMUNITY_URL = `${WEBSITE_URL}/community`
export const INSTAGRAM_URL = `${WEBSITE_URL}/instagram`
export const X_URL = `${WEBSITE_URL}/x`
export const PARTNER_TOOLS_URL = `${WEBSITE_URL}/partner`

/** Followed by a user name, or by a user name, "/" and a cluster's id. */
export const PROFILE_URL_BASE = `${WEBSITE_URL}/`
/** Followed by an element's id. */
export const ELEMENT_URL_BASE = `${WEBSITE_URL}/e/`
/** Followed by what the canvas shows: "?e=", "?c=" or "?u=" and an id. */
export const CANVAS_URL_BASE = `${WEBSITE_URL}/canvas`

/** The app's page in the store. */
export const PLAY_STORE_URL = `${STORE_ORIGIN}/store/apps/details?id=com.tavik.app`
