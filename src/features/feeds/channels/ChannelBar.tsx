import {useTranslation} from 'react-i18next'
import {Pressable, StyleSheet, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import {useTheme} from '@/platform/theme'
import {PlusIcon} from '@/ui/icons'
import {ScrollableTopTabBar} from '@/ui/top-tabs'
import {channelTitle} from './channels'

export const CHANNEL_BAR_HEIGHT = 30

type ChannelBarProps = {
  channels: readonly string[]
  activeIndex: number
  /** The pager's offset in px. */
  pagerX: SharedValue<number>
  layoutWidth: number
  onChannelPress: (index: number) => void
  onMorePress: () => void
}

/** The pinned channels under the home header, and the way to the others. */
export function ChannelBar({channels, onChannelPress, onMorePress, ...pager}: ChannelBarProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()

  return (
    <View style={styles.bar}>
      <ScrollableTopTabBar
        {...pager}
        tabs={channels.map(key => ({key, title: channelTitle(key, t)}))}
        tabSize="small"
        centered
        onTabPress={onChannelPress}
        trailing={
          <Pressable
            role="button"
            accessibilityLabel={t('home.channelPanel.title')}
            hitSlop={8}
            onPress={onMorePress}
            style={styles.more}
          >
            <PlusIcon size={18} color={colors.primary} />
          </Pressable>
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {height: CHANNEL_BAR_HEIGHT},
  more: {
    height: CHANNEL_BAR_HEIGHT,
    justifyContent: 'center',
    paddingLeft: 8,
    paddingRight: 16,
  },
})
