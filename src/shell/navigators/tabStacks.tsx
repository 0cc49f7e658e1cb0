import type {ParamListBase, RouteProp} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {HomeScreen} from '@/features/feeds'
import {Routes} from '@/platform/routes'
import {readParam, sharedDetailScreens} from './detailScreens'
import {PendingScreen} from './PendingScreen'
import {useStackOptions} from './useStackOptions'

const HomeStack = createNativeStackNavigator()

export function HomeNavigator() {
  return (
    <HomeStack.Navigator initialRouteName={Routes.HOME_ROOT} screenOptions={useStackOptions()}>
      <HomeStack.Screen name={Routes.HOME_ROOT} component={HomeScreen} />
      <HomeStack.Screen name={Routes.ACTIVITY} component={PendingScreen} />
      {sharedDetailScreens(HomeStack, {profile: ProfileNavigator, elementsViewerFadeOnOpen: true})}
    </HomeStack.Navigator>
  )
}

const CommunityStack = createNativeStackNavigator()

export function CommunityNavigator() {
  return (
    <CommunityStack.Navigator initialRouteName="CommunityRoot" screenOptions={useStackOptions()}>
      <CommunityStack.Screen name="CommunityRoot" component={PendingScreen} />
      {sharedDetailScreens(CommunityStack, {profile: ProfileNavigator})}
    </CommunityStack.Navigator>
  )
}

const ChatStack = createNativeStackNavigator()

export function ChatNavigator() {
  return (
    <ChatStack.Navigator initialRouteName="ChatRoot" screenOptions={useStackOptions()}>
      <ChatStack.Screen name="ChatRoot" component={PendingScreen} />
      <ChatStack.Screen name={Routes.ACTIVITY} component={PendingScreen} />
      {sharedDetailScreens(ChatStack, {profile: ProfileNavigator})}
    </ChatStack.Navigator>
  )
}

const ExploreStack = createNativeStackNavigator()

/** Detail pages opened from pages above the tabs. */
export function ExploreNavigator() {
  return (
    <ExploreStack.Navigator
      initialRouteName={Routes.EXPLORE_ROOT}
      screenOptions={useStackOptions()}
    >
      <ExploreStack.Screen name={Routes.EXPLORE_ROOT} component={PendingScreen} />
      {sharedDetailScreens(ExploreStack, {profile: ProfileNavigator})}
    </ExploreStack.Navigator>
  )
}

const ProfileStack = createNativeStackNavigator()

/** The profile tab, and every profile opened from elsewhere. */
export function ProfileNavigator({route}: {route: RouteProp<ParamListBase>}) {
  const userId = readParam(route.params, 'userId')

  return (
    <ProfileStack.Navigator
      initialRouteName={Routes.PROFILE_ROOT}
      screenOptions={useStackOptions()}
    >
      <ProfileStack.Screen
        name={Routes.PROFILE_ROOT}
        component={PendingScreen}
        initialParams={userId ? {userId} : undefined}
      />
      <ProfileStack.Screen name={Routes.PROFILE_CONNECTIONS} component={PendingScreen} />
      <ProfileStack.Screen
        name={Routes.VERIFIED_PROFILE}
        component={PendingScreen}
        options={({route: {params}}) =>
          readParam(params, 'zoom') ? {contentStyle: {backgroundColor: 'transparent'}} : {}
        }
      />
      <ProfileStack.Screen name={Routes.PROFILE_SEARCH} component={PendingScreen} />
      <ProfileStack.Screen name={Routes.PROFILE_ELEMENT_SEARCH} component={PendingScreen} />
      {sharedDetailScreens(ProfileStack)}
    </ProfileStack.Navigator>
  )
}
