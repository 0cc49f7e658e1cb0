import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {Text, View} from 'react-native'
import {useTheme} from '@/platform/theme'
import {TabTitleHeader} from '@/ui/chrome'
import {headerListId, useCollapsibleHeader, useCollapsibleHeaderList} from '@/ui/header'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {AnimatedScrollHost} from '@/ui/scroll-host'
import {Stage} from '../Shelf'

const TOP_INSET = 24
const LIST_ID = headerListId('gallery')

const Stack = createNativeStackNavigator()

/** The header asks whether its screen has the focus, so it needs one. */
export function HeaderRoom() {
  return (
    <Stage height={400}>
      <NavigationContainer documentTitle={{enabled: false}}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Header" component={HeaderAboveList} />
        </Stack.Navigator>
      </NavigationContainer>
    </Stage>
  )
}

function HeaderAboveList() {
  const {colors, typography} = useTheme()
  const height = TOP_INSET + HEADER_CONTENT_HEIGHT
  const {headerChrome, rootStyle, contentStyle} = useCollapsibleHeader(height, LIST_ID)
  const {scrollHandler, onContentSizeChange} = useCollapsibleHeaderList(headerChrome, LIST_ID)

  return (
    <View style={{flex: 1, backgroundColor: colors.background}}>
      <TabTitleHeader
        title="Hides while you scroll on"
        topInset={TOP_INSET}
        rootStyle={rootStyle}
        contentStyle={contentStyle}
        onMenuPress={() => {}}
        onLogoPress={() => {}}
      />
      <AnimatedScrollHost
        testID="list-under-header"
        onScroll={scrollHandler}
        onContentSizeChange={onContentSizeChange}
        contentContainerStyle={{paddingTop: height}}
      >
        {Array.from({length: 60}, (_, row) => (
          <Text key={row} style={[typography.large, {padding: 12, color: colors.primary}]}>
            Row {row + 1}
          </Text>
        ))}
      </AnimatedScrollHost>
    </View>
  )
}
