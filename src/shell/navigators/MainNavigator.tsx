import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {useDeferredValue, useEffect} from 'react'
import {refreshSessionUser} from '@/data/repositories/session/refreshSessionUser'
import {GlobalChannelPanel, HomeDrawerLayout} from '@/features/feeds'
import {Routes} from '@/platform/routes'
import {DynamicBar} from '../bar/DynamicBar'
import {BottomTabNavigator} from './BottomTabNavigator'
import {PendingScreen} from './PendingScreen'
import {ExploreNavigator} from './tabStacks'
import {modalOptions, useStackOptions} from './useStackOptions'

const MainStack = createNativeStackNavigator()

/** Everything that a signed-in user sees, with the floating bar above it. */
export function MainNavigator() {
  useEffect(() => void refreshSessionUser(), [])
  // The screens come first; the bar over them follows at once.
  const areScreensDrawn = useDeferredValue(true, false)

  return (
    <HomeDrawerLayout>
      <MainStack.Navigator initialRouteName={Routes.MAIN_TABS} screenOptions={useStackOptions()}>
        <MainStack.Screen name={Routes.MAIN_TABS} component={BottomTabNavigator} />
        <MainStack.Screen
          name={Routes.SEARCH}
          component={PendingScreen}
          options={{animation: 'fade'}}
        />
        <MainStack.Screen name={Routes.EXPLORE} component={ExploreNavigator} />
        <MainStack.Screen name={Routes.SETTINGS} component={PendingScreen} />
        <MainStack.Screen name={Routes.LANGUAGE} component={PendingScreen} />
        <MainStack.Screen name={Routes.BLOCKED_ACCOUNTS} component={PendingScreen} />
        <MainStack.Screen name={Routes.CONTENT_FILTERING} component={PendingScreen} />
        <MainStack.Screen name={Routes.ACCOUNT_DETAILS} component={PendingScreen} />
        <MainStack.Screen name={Routes.UPDATE_PASSWORD} component={PendingScreen} />
        <MainStack.Screen name={Routes.EDIT_PROFILE} component={PendingScreen} />
        <MainStack.Screen name={Routes.ALL_ELEMENTS} component={PendingScreen} />
        <MainStack.Screen name="CreatorStats" component={PendingScreen} />
        <MainStack.Screen name="ElementHistory" component={PendingScreen} />
        <MainStack.Screen
          name={Routes.CROP_PROFILE_PICTURE}
          component={PendingScreen}
          options={modalOptions}
        />
        <MainStack.Screen name={Routes.EDIT_CLUSTER} component={PendingScreen} />
        <MainStack.Screen name={Routes.SELECT_CLUSTER_ELEMENTS} component={PendingScreen} />
        <MainStack.Screen name={Routes.CHANGE_COVER} component={PendingScreen} />
        <MainStack.Screen
          name="PublishAlbum"
          component={PendingScreen}
          options={{animation: 'slide_from_bottom'}}
        />
        <MainStack.Screen name="PublishEdit" component={PendingScreen} />
        <MainStack.Screen name="PublishCompose" component={PendingScreen} />
        <MainStack.Screen name="PublishDrafts" component={PendingScreen} />
        <MainStack.Screen name="CommunityDetail" component={PendingScreen} />
        <MainStack.Screen name="CommunityEdit" component={PendingScreen} />
        <MainStack.Screen name="CommunityMembers" component={PendingScreen} />
      </MainStack.Navigator>
      {areScreensDrawn ? <DynamicBar /> : null}
      <GlobalChannelPanel />
    </HomeDrawerLayout>
  )
}
