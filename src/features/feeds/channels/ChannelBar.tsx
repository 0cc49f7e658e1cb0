import {LinearGradient} from 'expo-linear-gradient'
import {useTranslation} from 'react-i18next'
import {PixelRatio, Pressable, StyleSheet, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import {channelTitle} from '@/data/repositories/homeChannels'
import {useTheme} from '@/platform/theme'
import {PlusIcon} from '@/ui/icons'
import {ScrollableTopTabBar} from '@/ui/top-tabs'

/** Grows with the text, which is 14 high at its normal size. */
export const CHANNEL_BAR_HEIGHT = 16 + Math.ceil(14 * PixelRatio.getFontScale())
const FADE_WIDTH = 12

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
  const {background} = colors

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
            <View style={styles.fade}>
              <LinearGradient
                colors={[`${background}00`, background]}
                start={{x: 0, y: 0}}
                end={{x: 1, y: 0}}
                style={StyleSheet.absoluteFill}
              />
            </View>
            <PlusIcon size={18} color={colors.primary} />
          </Pressable>
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {minHeight: CHANNEL_BAR_HEIGHT},
  more: {
    minHeight: CHANNEL_BAR_HEIGHT,
    justifyContent: 'center',
    paddingLeft: 4,
    paddingRight: 16,
  },
  // Titles that go on beneath the button end softly. A view around the gradient lets their taps
  // through, which on phones the gradient itself does not.
  fade: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -FADE_WIDTH,
    width: FADE_WIDTH,
    pointerEvents: 'none',
  },
})
