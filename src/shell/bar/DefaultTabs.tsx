import type {BottomTabBarProps} from '@react-navigation/bottom-tabs'
import {CommonActions, StackActions} from '@react-navigation/native'
import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {useGlobalCreateFlowStore} from '@/features/publish'
import {Routes} from '@/platform/routes'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {isBottomTabRouteName, useTabReselectStore} from '@/platform/tab-bar/tabReselect'
import {useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {PlusIcon} from '@/ui/icons'
import {superellipsePath} from './superellipse'

const TAB_BAR_DEFAULT_ICON_SIZE = 28
const TAB_BAR_DEFAULT_TAB_STACK_PADDING = 9

export function DefaultTabs() {
  const navigator = useTabBarStore(bar => bar.tabNavProps)
  if (!navigator) return null

  return (
    <View role="tablist" style={styles.row}>
      <TabButton name="Home" navigator={navigator} />
      <TabButton name="Community" navigator={navigator} />
      <CreateButton />
      <TabButton name="Chat" navigator={navigator} />
      <TabButton name="Profile" navigator={navigator} />
    </View>
  )
}

function TabButton({name, navigator}: {name: string; navigator: BottomTabBarProps}) {
  const {primary, tertiary} = useTheme().colors
  const isSearching = useTabBarStore(bar => bar.searchOpen)
  const {routes, index} = navigator.state
  const route = routes.find(candidate => candidate.name === name)
  const options = route && navigator.descriptors[route.key]?.options
  if (!options) return null

  const selected = routes[index] === route && !isSearching
  return (
    <CustomPressable
      role="tab"
      accessibilityLabel={options.tabBarAccessibilityLabel}
      aria-selected={selected}
      onPressIn={() => openTab(navigator, route)}
      // Without it, browsers would pass over a short tap.
      onPress={() => {}}
      // A screen reader activates without touching.
      accessibilityActions={[{name: 'activate'}]}
      onAccessibilityAction={() => openTab(navigator, route)}
      style={styles.slot}
    >
      {options.tabBarIcon?.({
        focused: selected,
        color: selected ? primary : tertiary,
        size: TAB_BAR_DEFAULT_ICON_SIZE,
      })}
    </CustomPressable>
  )
}

/** Opens a tab already when the finger touches it. */
function openTab(
  {state, navigation}: BottomTabBarProps,
  route: BottomTabBarProps['state']['routes'][number],
) {
  const mainStack = navigation.getParent()
  const mainRoutes = mainStack?.getState()
  const isCovered = mainRoutes?.routes[mainRoutes.index]?.name !== Routes.MAIN_TABS
  if (mainStack && isCovered) mainStack.dispatch(StackActions.popTo(Routes.MAIN_TABS))

  const press = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true})
  const isFocused = state.routes[state.index]?.key === route.key
  if (!isFocused) {
    if (!press.defaultPrevented) {
      navigation.dispatch({...CommonActions.navigate(route.name, route.params), target: state.key})
    }
  } else if (!isCovered && isBottomTabRouteName(route.name)) {
    useTabReselectStore.getState().trigger(route.name)
  }
}

const CREATE_WIDTH = 48
const CREATE_HEIGHT = 38
const createOutline = superellipsePath(CREATE_WIDTH, CREATE_HEIGHT, 3.3)

function CreateButton() {
  const {primary, sheetElevated} = useTheme().colors
  const {t} = useTranslation()

  return (
    <CustomPressable
      role="button"
      accessibilityLabel={t('common.upload')}
      onPress={useGlobalCreateFlowStore.getState().open}
      style={styles.slot}
    >
      <View style={styles.create}>
        <Svg width={CREATE_WIDTH} height={CREATE_HEIGHT} style={styles.outline}>
          <Path d={createOutline} fill={sheetElevated} />
        </Svg>
        <PlusIcon size={22} color={primary} />
      </View>
    </CustomPressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    marginHorizontal: TAB_BAR_DEFAULT_TAB_STACK_PADDING,
  },
  slot: {flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center'},
  create: {
    width: CREATE_WIDTH,
    height: CREATE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    // Keeps the outline, which lies beneath the icon, above the bar.
    zIndex: 0,
  },
  outline: {position: 'absolute', zIndex: -1},
})
