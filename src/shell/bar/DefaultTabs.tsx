import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs'
import {CommonActions, StackActions} from '@react-navigation/native'
import {memo} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {Routes} from '@/platform/pages/routes'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {isBottomTabRouteName, useTabReselectStore} from '@/platform/tab-bar/tabReselect'
import {useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {PlusIcon} from '@/ui/icons'
import {useGlobalCreateFlowStore} from '@/ui/opening'
import {areTabsCovered} from './areTabsCovered'
import {superellipsePath} from './superellipse'
import {useIsSearching} from './useIsSearching'

const TAB_BAR_DEFAULT_ICON_SIZE = 28
const TAB_BAR_DEFAULT_TAB_STACK_PADDING = 9

export function DefaultTabs({isShown}: {isShown: boolean}) {
  const isSearching = useIsSearching(isShown)
  const navigator = useTabBarStore(bar => bar.tabNavProps)
  if (!navigator) return null
  const {state, descriptors} = navigator

  function tab(name: string) {
    const route = state.routes.find(candidate => candidate.name === name)
    const options = route && descriptors[route.key]?.options
    if (!options) return null
    return (
      <TabButton
        name={name}
        label={options.tabBarAccessibilityLabel}
        renderIcon={options.tabBarIcon}
        isSelected={state.routes[state.index] === route && !isSearching}
      />
    )
  }
  return (
    <View role="tablist" style={styles.row}>
      {tab('Home')}
      {tab('Community')}
      <CreateButton />
      {tab('Chat')}
      {tab('Profile')}
    </View>
  )
}

type TabButtonProps = {
  name: string
  label: string | undefined
  renderIcon: BottomTabNavigationOptions['tabBarIcon']
  isSelected: boolean
}

/** Every page that opens renews the tabs' state, which is no reason to draw them again. */
const TabButton = memo(function TabButton({name, label, renderIcon, isSelected}: TabButtonProps) {
  const {primary, tertiary} = useTheme().colors
  return (
    <CustomPressable
      role="tab"
      accessibilityLabel={label}
      aria-selected={isSelected}
      onPressIn={() => openTab(name)}
      // Without it, browsers would pass over a short tap.
      onPress={() => {}}
      // A screen reader activates without touching.
      accessibilityActions={[{name: 'activate'}]}
      onAccessibilityAction={() => openTab(name)}
      style={styles.slot}
    >
      {renderIcon?.({
        focused: isSelected,
        color: isSelected ? primary : tertiary,
        size: TAB_BAR_DEFAULT_ICON_SIZE,
      })}
    </CustomPressable>
  )
})

/** Opens a tab already when the finger touches it. */
function openTab(name: string) {
  const navigator = useTabBarStore.getState().tabNavProps
  const route = navigator?.state.routes.find(candidate => candidate.name === name)
  if (!navigator || !route) return
  const {state, navigation} = navigator
  const isCovered = areTabsCovered()
  if (isCovered) navigation.getParent()?.dispatch(StackActions.popTo(Routes.MAIN_TABS))

  const press = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true})
  const isFocused = state.routes[state.index] === route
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

const CreateButton = memo(function CreateButton() {
  const {primary, sheetElevated} = useTheme().colors
  const {t} = useTranslation()

  return (
    <CustomPressable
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
})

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
