import {useDeferredValue, useEffect, useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {CHANNEL_FOR_YOU} from '@/data/repositories/homeChannels'
import {createStyles} from '@/platform/theme'
import {headerListId, useCollapsibleHeader} from '@/ui/header'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {CHANNEL_BAR_HEIGHT, ChannelBar} from '../channels/ChannelBar'
import {openChannelPanel} from '../channels/channelPanelStore'
import {syncHomeChannels, useHomeChannels} from '../channels/homeChannelsStore'
import {HomeHeader} from './HomeHeader'
import {HomePages} from './HomePages'
import {useChannelPager} from './useChannelPager'
import {useChannelPanelLink} from './useChannelPanelLink'

/** One page for each pinned channel, below a header that makes room while the user reads on. */
export function HomeScreen() {
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const {top} = useSafeAreaInsets()
  // All pages begin anew with another choice, which has time while the panel covers them.
  const mine = useDeferredValue(useHomeChannels().mine)

  const fullHeight = top + HEADER_CONTENT_HEIGHT + CHANNEL_BAR_HEIGHT
  const [headerHeight, setHeaderHeight] = useState(fullHeight)
  const header = useCollapsibleHeader(headerHeight, headerListId(CHANNEL_FOR_YOU))
  const {revealHeader} = header
  const {pages, pagerOffset, selectedKey, selectedIndex, goToChannel, goToKey, onIndexChange} =
    useChannelPager(mine, header)
  useChannelPanelLink({selectedKey, goToKey})

  useEffect(() => void syncHomeChannels(), [])

  return (
    <View style={styles.screen}>
      {/* Before the pages that it floats over, since it is read first. */}
      <HomeHeader {...header} onHeight={setHeaderHeight}>
        <ChannelBar
          channels={mine}
          activeIndex={selectedIndex}
          pagerX={pagerOffset}
          layoutWidth={width}
          onChannelPress={goToChannel}
          onMorePress={() => {
            revealHeader()
            openChannelPanel()
            // Each change sends them all, also those that another phone has changed since the start.
            void syncHomeChannels()
          }}
        />
      </HomeHeader>
      <HomePages
        key={mine.join('|')}
        ref={pages}
        pagerOffset={pagerOffset}
        pageKeys={mine}
        selectedIndex={selectedIndex}
        onIndexChange={onIndexChange}
        headerHeight={headerHeight}
        headerChrome={header.headerChrome}
        onRevealHeader={revealHeader}
      />
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
}))
