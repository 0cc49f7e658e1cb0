import {TrueSheetProvider} from '@lodev09/react-native-true-sheet'
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {render} from '@testing-library/react'
import type {ComponentType} from 'react'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {KeyboardProvider} from 'react-native-keyboard-controller'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider} from 'urql'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import '@/data/repositories/repositories'
import type {RouteParams} from '@/platform/pages/routeParams'
import type {RouteName} from '@/platform/pages/routes'
import {AppAlertHost, AppToast} from '@/ui/feedback'

const PHONE = {
  frame: {x: 0, y: 0, width: 400, height: 800},
  insets: {top: 0, bottom: 0, left: 0, right: 0},
}
const Stack = createNativeStackNavigator<Record<string, object | undefined>>()

/** For tests: one page with all that the app has around it. */
export function renderScreen<Name extends RouteName>(
  name: Name,
  screen: ComponentType<never>,
  params?: RouteParams[Name],
) {
  return render(
    <GestureHandlerRootView>
      <SafeAreaProvider initialMetrics={PHONE}>
        <KeyboardProvider>
          <TrueSheetProvider>
            <Provider value={getGraphQLClient()}>
              <NavigationContainer>
                <Stack.Navigator screenOptions={{headerShown: false}}>
                  <Stack.Screen
                    name={name}
                    component={screen as ComponentType<object>}
                    initialParams={params}
                  />
                </Stack.Navigator>
              </NavigationContainer>
              <AppToast />
              <AppAlertHost />
            </Provider>
          </TrueSheetProvider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>,
  )
}
