import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {OnboardingNavigator} from '@/features/onboarding'
import {Routes} from '@/platform/routes'
import {MainNavigator} from './MainNavigator'
import {PendingScreen} from './PendingScreen'
import {useStackOptions} from './useStackOptions'

const RootStack = createNativeStackNavigator()

/** Signing in and out swaps the routes; nobody navigates between the two sets. */
export function RootNavigator() {
  const isSignedIn = useSessionStore(session => session.status === 'signedIn')

  return (
    <RootStack.Navigator screenOptions={useStackOptions()}>
      {isSignedIn ? (
        <>
          <RootStack.Screen
            name={Routes.MAIN}
            component={MainNavigator}
            options={{animation: 'fade', freezeOnBlur: false}}
          />
          <RootStack.Screen name={Routes.RESET_PASSWORD} component={PendingScreen} />
          <RootStack.Screen
            name={Routes.WEB_VIEW}
            component={PendingScreen}
            options={{presentation: 'fullScreenModal'}}
          />
        </>
      ) : (
        <RootStack.Screen
          name={Routes.ONBOARDING}
          component={OnboardingNavigator}
          options={{animation: 'fade'}}
        />
      )}
    </RootStack.Navigator>
  )
}
