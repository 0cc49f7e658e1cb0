import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {AppImage} from '@/ui/images'
import {type Pack, PACKS} from './packs'
import {useMosaicSteps} from './useMosaicSteps'

const SIDE = 72
const GAP = 2
const MOSAIC_ROW_STEP = SIDE + GAP
const IMAGE_FADE_MS = 150

/** The first one again at the end, from where nobody sees the jump back to the start. */
const GROUPS = [...PACKS, PACKS[0]!]

/** Pictures that slide past each other, as collections come about. */
export function ProfileCollectionAnimatedMosaic({style}: {style?: StyleProp<ViewStyle>}) {
  const styles = useStyles()
  const progress = useMosaicSteps(PACKS.length)
  const upwards = useAnimatedStyle(() => ({
    transform: [{translateY: -progress.get() * MOSAIC_ROW_STEP}],
  }))
  const downwards = useAnimatedStyle(() => ({
    transform: [{translateY: progress.get() * MOSAIC_ROW_STEP}],
  }))

  return (
    <View aria-hidden style={[styles.square, style]}>
      <Animated.View style={[styles.column, styles.left, upwards]}>
        <Groups half="left" groups={GROUPS} />
      </Animated.View>
      <Animated.View style={[styles.column, styles.right, downwards]}>
        <Groups half="right" groups={GROUPS.toReversed()} />
      </Animated.View>
    </View>
  )
}

function Groups({half, groups}: {half: keyof Pack; groups: readonly Pack[]}) {
  const styles = useStyles()
  return groups.map((pack, place) => (
    <View key={place} style={styles.group}>
      {pack[half].map(picture => (
        <View key={picture} style={styles.picture}>
          <AppImage
            source={picture}
            contentFit="cover"
            transition={IMAGE_FADE_MS}
            style={StyleSheet.absoluteFill}
          />
        </View>
      ))}
    </View>
  ))
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  square: {
    width: SIDE,
    height: SIDE,
    borderRadius: borderRadius.lg,
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  column: {position: 'absolute', width: (SIDE - GAP) / 2, gap: GAP},
  left: {left: 0, top: 0},
  right: {right: 0, bottom: 0},
  group: {height: SIDE, gap: GAP},
  picture: {flex: 1, overflow: 'hidden', backgroundColor: colors.elevated},
}))
