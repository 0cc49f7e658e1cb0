import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {NavigationContainer} from '@react-navigation/native'
import {View} from 'react-native'
import {mocks} from '@/data/mock/pictures'
import {mockAssetUrl} from '@/data/repositories/assetAddress'
import {type ClusterBarAction, useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {useTheme} from '@/platform/theme'
import {DynamicBar} from '@/shell/bar/DynamicBar'
import {TabBarBridge} from '@/shell/bar/TabBarBridge'
import {Button} from '@/ui/buttons'
import {ChatTabIcon, CommunityIcon, HomeIcon, MoveIcon, ShareIcon, UserIcon} from '@/ui/icons'
import {TAB_BAR_PROFILE_ELEMENTS_WIDTH} from '@/ui/layout'
import {Shelf, Stage} from '../Shelf'

const doNothing = () => {}
const bar = useTabBarStore.getState

/** The floating bar in each of its modes, morphing from one to the next. */
export function BarRoom() {
  const {primary} = useTheme().colors
  const clusterActions: ClusterBarAction[] = [
    {key: 'move', label: 'Move', icon: <MoveIcon size={20} color={primary} />, onPress: doNothing},
    {
      key: 'share',
      label: 'Share',
      icon: <ShareIcon size={20} color={primary} />,
      onPress: doNothing,
      disabled: true,
    },
  ]
  const element = {
    elementId: 'e1',
    saved: false,
    onSave: () => toggleSaved(),
    onShare: doNothing,
    onMore: doNothing,
    scrollToTop: null,
  }
  const organizing = {width: TAB_BAR_PROFILE_ELEMENTS_WIDTH, variant: 'organize'} as const

  const modes: Record<string, () => void> = {
    tabs: () => bar().setClusterActions(null),
    element: () => bar().setElementActions(element),
    'scrolled element': () => bar().setElementActions({...element, scrollToTop: doNothing}),
    collection: () => bar().setClusterActions(clusterActions),
    organize: () => bar().setClusterActions(clusterActions, organizing),
    similar: () => bar().setClusterActions(clusterActions, {variant: 'see-similar'}),
    up: () => bar().setScrollToTopBar({onPress: doNothing}),
    message: () => bar().showBarMessage({type: 'success', text: 'Saved to Summer'}),
    picture: () =>
      bar().showBarMessage({
        type: 'success',
        text: 'Saved to Summer',
        imageUrl: mockAssetUrl(mocks[0]!),
        onPress: doNothing,
      }),
    error: () =>
      bar().showBarMessage({
        type: 'error',
        text: 'This picture could not be moved to the collection that you chose',
        actionText: 'Retry',
        onPress: doNothing,
      }),
    hide: () => bar().setHidden(!bar().hidden),
  }

  return (
    <>
      <Shelf label="modes">
        {Object.entries(modes).map(([name, show]) => (
          <Button key={name} size="small" variant="secondary" text={name} onPress={show} />
        ))}
      </Shelf>
      <Stage height={200}>
        <Tabs />
        <DynamicBar />
      </Stage>
    </>
  )
}

function toggleSaved() {
  const {elementActions, setElementActions} = bar()
  if (elementActions) setElementActions({...elementActions, saved: !elementActions.saved})
}

const Tab = createBottomTabNavigator()
const tabIcons = {Home: HomeIcon, Community: CommunityIcon, Chat: ChatTabIcon, Profile: UserIcon}

/** Empty pages: the bar draws its tabs from their navigator. */
function Tabs() {
  return (
    <NavigationContainer documentTitle={{enabled: false}}>
      <Tab.Navigator
        screenOptions={{headerShown: false, sceneStyle: {backgroundColor: 'transparent'}}}
        tabBar={props => <TabBarBridge {...props} />}
      >
        {Object.entries(tabIcons).map(([name, Icon]) => (
          <Tab.Screen
            key={name}
            name={name}
            component={View}
            options={{tabBarAccessibilityLabel: name, tabBarIcon: icon => <Icon {...icon} />}}
          />
        ))}
      </Tab.Navigator>
    </NavigationContainer>
  )
}
