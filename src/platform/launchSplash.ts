import {createContext, useContext} from 'react'

const LaunchSplashContext = createContext(false)

/** Tells the screens beneath whether the launch splash still covers them. */
export const LaunchSplashProvider = LaunchSplashContext.Provider

/** For what plays once and must not play unseen. */
export function useIsUnderLaunchSplash(): boolean {
  return useContext(LaunchSplashContext)
}
