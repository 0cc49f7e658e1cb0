import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {useState} from 'react'
import {IntroScreen} from '@/features/intro'
import {Routes} from '@/platform/pages/routes'
import {useTheme} from '@/platform/theme'
import {layOutScreen} from '@/ui/chrome'
import {KeyboardHolder} from './frame/KeyboardHolder'
import {OnboardingInterestsScreen} from './interests/OnboardingInterestsScreen'
import {LoginScreen} from './login/LoginScreen'
import {OpenDesktopScreen} from './login/OpenDesktopScreen'
import {getRoutesUpTo, recordRoute, resolveInitialRoute} from './resume'
import {AgeScreen} from './steps/AgeScreen'
import {ConfirmPhoneNumberScreen} from './steps/ConfirmPhoneNumberScreen'
import {EmailScreen} from './steps/EmailScreen'
import {FullNameScreen} from './steps/FullNameScreen'
import {GenderScreen} from './steps/GenderScreen'
import {PasswordScreen} from './steps/PasswordScreen'
import {PhoneNumberScreen} from './steps/PhoneNumberScreen'
import {UsernameScreen} from './steps/UsernameScreen'

const Stack = createNativeStackNavigator()

/**
 * The way from the intro to a signed-in user. Its steps are see-through screens on one ground; the
 * frame that they share moves, not the screens.
 */
export function OnboardingNavigator() {
  const {colors} = useTheme()
  const [initialRoutes] = useState(() => getRoutesUpTo(resolveInitialRoute()).map(name => ({name})))
  const ground = {backgroundColor: colors.paperBackground}

  return (
    <>
      <Stack.Navigator
        // The way back is there from the start: a screen slipped in later, beneath others that one can
        // see through, would crash the app on phones.
        UNSTABLE_router={router => ({
          getInitialState: options => router.getRehydratedState({routes: initialRoutes}, options),
        })}
        screenLayout={layOutScreen}
        screenListeners={({route}) => ({focus: () => recordRoute(route.name)})}
        screenOptions={({route, navigation}) => {
          const isBottom = navigation.getState().routes[0]?.key === route.key
          return {
            headerShown: false,
            animation: 'none',
            freezeOnBlur: false,
            presentation: 'transparentModal',
            contentStyle: isBottom ? ground : SEE_THROUGH,
          }
        }}
      >
        <Stack.Screen name={Routes.GET_STARTED} component={IntroScreen} />
        {/* Hides the intro from all the steps above it, also when its own content has gone. */}
        <Stack.Screen
          name={Routes.EMAIL}
          component={EmailScreen}
          options={{contentStyle: ground}}
        />
        <Stack.Screen name={Routes.PASSWORD} component={PasswordScreen} />
        <Stack.Screen name={Routes.PHONE_NUMBER} component={PhoneNumberScreen} />
        <Stack.Screen name={Routes.CONFIRM_PHONE_NUMBER} component={ConfirmPhoneNumberScreen} />
        <Stack.Screen name={Routes.FULL_NAME} component={FullNameScreen} />
        <Stack.Screen name={Routes.AGE} component={AgeScreen} />
        <Stack.Screen name={Routes.GENDER} component={GenderScreen} />
        <Stack.Screen name={Routes.USERNAME} component={UsernameScreen} />
        <Stack.Screen name={Routes.LOGIN} component={LoginScreen} />
        <Stack.Screen name={Routes.OPEN_DESKTOP} component={OpenDesktopScreen} />
        <Stack.Screen
          name={Routes.ONBOARDING_INTERESTS}
          component={OnboardingInterestsScreen}
          options={{animation: 'fade'}}
        />
      </Stack.Navigator>
      <KeyboardHolder />
    </>
  )
}

const SEE_THROUGH = {backgroundColor: 'transparent'}
