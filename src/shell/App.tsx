import {TrueSheetProvider} from '@lodev09/react-native-true-sheet'
import {DefaultTheme, NavigationContainer} from '@react-navigation/native'
import {StatusBar} from 'expo-status-bar'
import {useEffect, useState, useSyncExternalStore} from 'react'
import {Dimensions, StyleSheet} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {KeyboardProvider} from 'react-native-keyboard-controller'
import {ReducedMotionConfig} from 'react-native-reanimated'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider as GraphQLProvider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {
  getGraphQLClientSnapshot,
  subscribeToGraphQLClientChanges,
} from '@/data/client/graphqlClient'
import {startHardwareBack} from '@/platform/hardwareBack'
import {LaunchSplashProvider} from '@/platform/launchSplash'
import {navigationRef} from '@/platform/navigation'
import {useReduceMotionOverride} from '@/platform/reducedMotion'
import {useTheme} from '@/platform/theme'
import {AppAlertHost, AppToast} from '@/ui/feedback'
import {MaintenancePage} from './gates/MaintenancePage'
import {UpdateVersionPage} from './gates/UpdateVersionPage'
import {useEmbeddedLaunchUpdate} from './gates/useEmbeddedLaunchUpdate'
import {useIsMaintenanceEnabled, useRequiredAppUpdate} from './gates/useGates'
import {RootNavigator} from './navigators/RootNavigator'
import {LaunchSplashOverlay} from './splash/LaunchSplashOverlay'
import {useDeepLinking} from './useDeepLinking'

export function App() {
  const {isDark} = useTheme()
  const reduceMotion = useReduceMotionOverride()
  const areTokensReady = useStoredTokens()
  const isUpdateSettled = useEmbeddedLaunchUpdate()
  const isUpdateRequired = useRequiredAppUpdate()
  const onNavigationReady = useDeepLinking()
  const [hasSplashPlayed, setSplashPlayed] = useState(false)
  useEffect(() => startHardwareBack(goBack), [])

  return (
    <GestureHandlerRootView style={styles.filling}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? browserMetrics()}>
        <KeyboardProvider>
          <TrueSheetProvider>
            {reduceMotion && <ReducedMotionConfig mode={reduceMotion} />}
            <StatusBar style={isDark ? 'light' : 'dark'} />
            <LaunchSplashProvider value={!hasSplashPlayed}>
              {isUpdateRequired ? (
                <UpdateVersionPage />
              ) : (
                <Screens onNavigationReady={onNavigationReady} />
              )}
            </LaunchSplashProvider>
            {!hasSplashPlayed && (
              <LaunchSplashOverlay
                appReady={areTokensReady && isUpdateSettled}
                onFinish={() => setSplashPlayed(true)}
              />
            )}
          </TrueSheetProvider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

function Screens({onNavigationReady}: {onNavigationReady: () => void}) {
  const {client} = useSyncExternalStore(subscribeToGraphQLClientChanges, getGraphQLClientSnapshot)
  const isMaintenanceEnabled = useIsMaintenanceEnabled()

  return (
    <>
      <GraphQLProvider value={client}>
        <NavigationContainer
          ref={navigationRef}
          theme={useNavigationTheme()}
          documentTitle={{enabled: false}}
          onReady={onNavigationReady}
        >
          <RootNavigator />
        </NavigationContainer>
      </GraphQLProvider>
      <AppToast />
      <AppAlertHost />
      {isMaintenanceEnabled && <MaintenancePage />}
    </>
  )
}

/** True as soon as the secure store has answered, be it with an empty hand. */
function useStoredTokens(): boolean {
  const [areReady, setReady] = useState(false)
  useEffect(() => {
    const settle = () => setReady(true)
    tokenStore.hydrate().then(settle, settle)
  }, [])
  return areReady
}

function useNavigationTheme() {
  const {colors, isDark} = useTheme()
  const {background, primary} = colors
  return {
    ...DefaultTheme,
    dark: isDark,
    colors: {...DefaultTheme.colors, background, card: background, text: primary},
  }
}

function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** A first guess, without which nothing would be drawn before the window is measured. */
function browserMetrics() {
  const {width, height} = Dimensions.get('window')
  return {frame: {x: 0, y: 0, width, height}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
}

const styles = StyleSheet.create({filling: {flex: 1}})
