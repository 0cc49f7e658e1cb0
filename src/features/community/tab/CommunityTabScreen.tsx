import {useDeferredValue, useEffect, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useSyncedCommunities} from '@/data/repositories/pinned-communities/useSyncedCommunities'
import {CHANNEL_BAR_HEIGHT} from '@/features/feeds'
import {useIsInFront} from '@/platform/pages/useIsInFront'
import {createStyles} from '@/platform/theme'
import {useHasSettled} from '@/platform/useHasSettled'
import {SafeAreaView, TabTitleHeader} from '@/ui/chrome'
import {headerListId, useCollapsibleHeader} from '@/ui/header'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {closeCommunityPicker, useCommunityPickerOpen} from '@/ui/opening'
import {Pager, type PagerHandle} from '@/ui/pager'
import {ScrollableTopTabBar} from '@/ui/top-tabs'
import {CommunityTabPage} from './CommunityTabPage'
import {COMMUNITY_TAB_HOME, communityTabTitle, FIXED_COMMUNITY_TABS} from './communityTabs'

export function CommunityTabScreen() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const {top} = useSafeAreaInsets()
  const isFocused = useIsInFront()
  const pager = useRef<PagerHandle>(null)
  const pagerOffset = useSharedValue(0)
  const [activeIndex, setActiveIndex] = useState(0)
  const [headerHeight, setHeaderHeight] = useState(top + HEADER_CONTENT_HEIGHT + CHANNEL_BAR_HEIGHT)
  const header = useCollapsibleHeader(headerHeight, headerListId(COMMUNITY_TAB_HOME))
  const {activateList, revealHeader} = header
  // The other pages give way to the first.
  const areOthersDue = useDeferredValue(useHasSettled(), false)

  useSyncedCommunities(isFocused)

  const isPickerOpen = useCommunityPickerOpen()
  useEffect(() => {
    if (isPickerOpen && !isFocused) closeCommunityPicker()
  }, [isPickerOpen, isFocused])

  function showPage(index: number) {
    const key = FIXED_COMMUNITY_TABS[index]
    if (!key) return
    setActiveIndex(index)
    activateList(headerListId(key))
  }

  function goToPage(index: number) {
    if (index === activeIndex || !FIXED_COMMUNITY_TABS[index]) return
    revealHeader()
    pager.current?.goToPage(index)
  }

  return (
    <SafeAreaView edges={['left', 'right']}>
      {/* Before the pages that it floats over, since it is read first. */}
      <TabTitleHeader
        title={t('community.tabTitle')}
        topInset={top}
        collapseStatusBar
        rootStyle={header.rootStyle}
        contentStyle={header.contentStyle}
        onLayout={setHeaderHeight}
        onFocus={revealHeader}
      >
        <View style={styles.tabBar}>
          <ScrollableTopTabBar
            tabs={FIXED_COMMUNITY_TABS.map(key => ({key, title: communityTabTitle(key, t)}))}
            tabSize="small"
            centered
            pagerX={pagerOffset}
            layoutWidth={width}
            activeIndex={activeIndex}
            onTabPress={goToPage}
          />
        </View>
      </TabTitleHeader>
      <Pager ref={pager} offset={pagerOffset} onDragStart={revealHeader} onPageSelected={showPage}>
        {FIXED_COMMUNITY_TABS.map((key, index) => (
          <View key={key} style={styles.page}>
            {index === activeIndex || areOthersDue ? (
              <CommunityTabPage
                pageKey={key}
                isSelected={index === activeIndex}
                isFocused={isFocused}
                headerHeight={headerHeight}
                headerChrome={header.headerChrome}
              />
            ) : null}
          </View>
        ))}
      </Pager>
    </SafeAreaView>
  )
}

const useStyles = createStyles(({colors}) => ({
  tabBar: {
    minHeight: CHANNEL_BAR_HEIGHT,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
  },
  page: {flex: 1},
}))
