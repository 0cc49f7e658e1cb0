import {Text} from 'react-native'
import {useTheme} from '@/platform/theme'
import {TabTitleHeader} from '@/ui/chrome'
import {headerListId, useCollapsibleHeader, useCollapsibleHeaderList} from '@/ui/header'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {AnimatedScrollHost} from '@/ui/scroll-host'
import {Stage} from '../Shelf'

const TOP_INSET = 24
const LIST_ID = headerListId('gallery')

export function HeaderRoom() {
  const {colors, typography} = useTheme()
  const height = TOP_INSET + HEADER_CONTENT_HEIGHT
  const {headerChrome, rootStyle, contentStyle} = useCollapsibleHeader(height, LIST_ID)
  const {scrollHandler, onContentSizeChange} = useCollapsibleHeaderList(headerChrome, LIST_ID)

  return (
    <Stage height={400}>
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
    </Stage>
  )
}
