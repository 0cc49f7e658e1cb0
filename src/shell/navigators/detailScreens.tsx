import type {RouteProp} from '@react-navigation/native'
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack'
import type {FunctionComponent} from 'react'
import {InfiniteCanvasScreen} from '@/features/canvas/screens'
import {ChatGroupSettingsScreen, ChatNewScreen, ChatThreadScreen} from '@/features/chat/screens'
import {UserClusterScreen} from '@/features/clusters/screens'
import {ElementsViewerScreen} from '@/features/viewer/screens'
import type {RouteParams} from '@/platform/pages/routeParams'
import {Routes} from '@/platform/pages/routes'

type Stack = ReturnType<typeof createNativeStackNavigator<RouteParams>>
type ViewerRoute = RouteProp<RouteParams, 'ElementsViewer'>
type ProfileRoute = RouteProp<RouteParams, 'Profile'>

type DetailSettings = {
  /** The profile's own stack; left out inside that stack itself. */
  profile?: FunctionComponent<{route: ProfileRoute}>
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
        component={InfiniteCanvasScreen}
        options={{animation: 'fade', freezeOnBlur: true}}
      />
      <Screen
        name={Routes.ELEMENTS_VIEWER}
        component={ElementsViewerScreen}
        options={elementsViewerFadeOnOpen ? fadeOnRequest : undefined}
      />
      <Screen name={Routes.USER_CLUSTER_ROOT} component={UserClusterScreen} />
      <Screen name="ChatThread" component={ChatThreadScreen} />
      <Screen name="ChatNew" component={ChatNewScreen} />
      <Screen name="ChatGroupSettings" component={ChatGroupSettingsScreen} />
      {profile && <Screen name={Routes.PROFILE} component={profile} options={growFromCard} />}
    </>
  )
}

function fadeOnRequest({route: {params}}: {route: ViewerRoute}): NativeStackNavigationOptions {
  return params.openAnimation === 'fade' ? {animation: 'fade'} : {}
}

/** A verified profile that grows out of its card covers the page beneath only little by little. */
function growFromCard({route: {params}}: {route: ProfileRoute}): NativeStackNavigationOptions {
  const page = params && 'screen' in params ? params : null
  const growsFromCard = page?.screen === Routes.VERIFIED_PROFILE && page.params?.zoom
  if (!growsFromCard) return {}
  return {
    presentation: 'transparentModal',
    animation: 'none',
    contentStyle: {backgroundColor: 'transparent'},
  }
}
