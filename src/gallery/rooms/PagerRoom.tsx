import {useRef, useState} from 'react'
import {type LayoutChangeEvent, Text, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {useTheme} from '@/platform/theme'
import {Pager, type PagerHandle} from '@/ui/pager'
import {ScrollableTopTabBar} from '@/ui/top-tabs'

const tabs = ['Clay', 'Coast', 'Garden', 'Studio'].map(title => ({key: title, title}))

export function PagerRoom() {
  const {colors, typography} = useTheme()
  const pager = useRef<PagerHandle>(null)
  const offset = useSharedValue(0)
  const [width, setWidth] = useState(0)
  const [page, setPage] = useState(0)
  const measure = ({nativeEvent}: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)

  return (
    <View style={{height: 200}} onLayout={measure}>
      <ScrollableTopTabBar
        tabs={tabs}
        pagerX={offset}
        layoutWidth={width}
        activeIndex={page}
        onTabPress={index => pager.current?.goToPage(index)}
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
