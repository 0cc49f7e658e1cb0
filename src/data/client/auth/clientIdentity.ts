import {Platform} from 'react-native'
import {APP_BUILD_NUMBER, APP_VERSION} from '@/platform/appVersion'

const SYSTEM_VERSION = `${Platform.Version}`

/** The name is the same in the browser: the service knows no other client. */
export const USER_AGENT = `Tavik/${APP_VERSION} (Linux; Android ${SYSTEM_VERSION}) Build/${APP_BUILD_NUMBER}`

export const CLIENT_HEADERS = {
  'x-client-name': 'tavik-android',
  'x-client-version': `${APP_VERSION} (${APP_BUILD_NUMBER})`,
}

/** What every request with a GraphQL body carries, signed in or not. */
export const REQUEST_HEADERS = {
  'Content-Type': 'application/json',
  'User-Agent': USER_AGENT,
  ...CLIENT_HEADERS,
}
