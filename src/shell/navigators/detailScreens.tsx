import type {ParamListBase, RouteProp} from '@react-navigation/native'
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack'
import type {ComponentType} from 'react'
import {Routes} from '@/platform/routes'
import {PendingScreen} from './PendingScreen'

type Stack = ReturnType<typeof createNativeStackNavigator>
type Route = RouteProp<ParamListBase>

type DetailSettings = {
  /** The profile's own stack; left out inside that stack itself. */
  profile?: ComponentType<{route: Route}>
  elementsViewerFadeOnOpen?: boolean
}

/** The pages that open above any tab's root and stay in that tab's stack. */
export function sharedDetailScreens(
  {Screen}: Pick<Stack, 'Screen'>,
  {profile, elementsViewerFadeOnOpen = false}: DetailSettings = {},
) {
  return (
    <>
      <Screen
        name={Routes.INFINITE_CANVAS}
        component={PendingScreen}
        options={{animation: 'fade', freezeOnBlur: true}}
      />
      <Screen
        name={Routes.ELEMENTS_VIEWER}
        component={PendingScreen}
        options={elementsViewerFadeOnOpen ? fadeOnRequest : undefined}
      />
      <Screen name={Routes.USER_CLUSTER_ROOT} component={PendingScreen} />
      <Screen name="ChatThread" component={PendingScreen} />
      <Screen name="ChatNew" component={PendingScreen} />
      <Screen name="ChatGroupSettings" component={PendingScreen} />
      {profile && <Screen name={Routes.PROFILE} component={profile} options={growFromCard} />}
    </>
  )
}

function fadeOnRequest({route}: {route: Route}): NativeStackNavigationOptions {
  return readParam(route.params, 'openAnimation') === 'fade' ? {animation: 'fade'} : {}
}

/** A verified profile that grows out of its card covers the page beneath only little by little. */
function growFromCard({route}: {route: Route}): NativeStackNavigationOptions {
  const isVerifiedProfile = readParam(route.params, 'screen') === Routes.VERIFIED_PROFILE
  const zoom = readParam(readParam(route.params, 'params'), 'zoom')
  if (!isVerifiedProfile || (zoom ?? null) === null) return {}
  return {presentation: 'transparentModal', animation: 'none'}
}

export function readParam(params: unknown, name: string): unknown {
  return typeof params === 'object' && params ? Reflect.get(params, name) : undefined
}
