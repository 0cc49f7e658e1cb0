import {type BottomTabBarProps, createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {useTranslation} from 'react-i18next'
import {Routes} from '@/platform/routes'
import {ChatTabIcon, CommunityIcon, HomeIcon} from '@/ui/icons'
import {TabBarBridge} from '../bar/TabBarBridge'
import {TabBarProfileIcon} from './TabBarProfileIcon'
import {ChatNavigator, CommunityNavigator, HomeNavigator, ProfileNavigator} from './tabStacks'

const Tab = createBottomTabNavigator()

export function BottomTabNavigator() {
  const {t} = useTranslation()

  return (
    <Tab.Navigator
      initialRouteName={Routes.HOME}
      screenOptions={{headerShown: false, freezeOnBlur: false}}
      tabBar={renderTabBar}
    >
      <Tab.Screen
        name={Routes.HOME}
        component={HomeNavigator}
        options={{
          tabBarAccessibilityLabel: t('community.tab.home'),
          tabBarIcon: icon => <HomeIcon {...icon} />,
        }}
      />
      <Tab.Screen
        name="Community"
        component={CommunityNavigator}
        options={{
          tabBarAccessibilityLabel: t('publish.compose.community'),
          tabBarIcon: icon => <CommunityIcon {...icon} />,
        }}
      />
      <Tab.Screen
        name="Chat"
        component={ChatNavigator}
        options={{
          tabBarAccessibilityLabel: t('chat.title'),
          tabBarIcon: icon => <ChatTabIcon {...icon} />,
        }}
      />
      <Tab.Screen
        name={Routes.PROFILE}
        component={ProfileNavigator}
        options={{
          tabBarAccessibilityLabel: t('common.profile'),
          tabBarIcon: ({color, focused}) => <TabBarProfileIcon color={color} focused={focused} />,
        }}
      />
    </Tab.Navigator>
  )
}

const renderTabBar = (props: BottomTabBarProps) => <TabBarBridge {...props} />
