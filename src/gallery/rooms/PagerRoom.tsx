import {useRef, useState} from 'react'
import {type LayoutChangeEvent, Text, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {PlusIcon} from '@/ui/icons'
import {Pager, type PagerHandle} from '@/ui/pager'
import {ScrollableTopTabBar} from '@/ui/top-tabs'

const tabs = ['Clay', 'Coast', 'Garden', 'Studio'].map(title => ({key: title, title}))
const countedTabs = tabs.map((tab, index) => ({...tab, badge: `${index * 7}`}))

export function PagerRoom() {
  const {colors, typography} = useTheme()
  const pager = useRef<PagerHandle>(null)
  const offset = useSharedValue(0)
  const [width, setWidth] = useState(0)
  const [page, setPage] = useState(0)
  const measure = ({nativeEvent}: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)
  const bar = {
    pagerX: offset,
    layoutWidth: width,
    activeIndex: page,
    onTabPress: (index: number) => pager.current?.goToPage(index),
  }

  return (
    <View style={{height: 360}} onLayout={measure}>
      <ScrollableTopTabBar {...bar} tabs={tabs} />
      <ScrollableTopTabBar {...bar} tabs={tabs} spreadTabs />
      <ScrollableTopTabBar {...bar} tabs={tabs} centered tabSize="small" />
      <ScrollableTopTabBar
        {...bar}
        tabs={countedTabs}
        centered
        trailing={
          <IconButton accessibilityLabel="plus" Icon={<PlusIcon color={colors.primary} />} />
        }
      />
      <Pager ref={pager} offset={offset} onPageSelected={setPage}>
        {tabs.map(({key}) => (
          <View key={key} style={{flex: 1, padding: 24, backgroundColor: colors.elevated}}>
            <Text style={[typography.large, {color: colors.primary}]}>{key}</Text>
          </View>
        ))}
      </Pager>
    </View>
  )
}
