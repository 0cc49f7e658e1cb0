import type {Ref} from 'react'
import {useTranslation} from 'react-i18next'
import {type PressableInstance, Text} from 'react-native'
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {SearchIcon} from '@/ui/icons'
import {HEADER_CONTENT_HEIGHT, HEADER_ICON_SIZE} from '@/ui/layout'
import {SearchPill} from '@/ui/scoped-search'

const SEARCH_MORPH_SIZE = 40
const SEARCH_MORPH_COLLAPSED_HORIZONTAL_PADDING = 12
const SEARCH_MORPH_EXPANDED_LEFT_PADDING_WITH_BADGE = 6
const SEARCH_MORPH_EXPANDED_HORIZONTAL_PADDING = 15
const SEARCH_MORPH_ICON_WIDTH = 16
const SEARCH_MORPH_ICON_TRANSLATE_X = -1
const SEARCH_MORPH_CONTENT_REVEAL_THRESHOLD = 0.35
const SEARCH_MORPH_CONTENT_TRANSLATE_X = 8
const SEARCH_MORPH = {duration: 180, easing: Easing.out(Easing.cubic)}

type SearchMorphProps = {
  label: string
  name: string
  avatar: ImageSource | null
  avatarSeed?: string
  /** 0 for the round button, 1 for the pill. */
  progress: SharedValue<number>
  /** To the end of the window. */
  end: number
  expandedWidth: number
  onPress: () => void
  ref?: Ref<PressableInstance>
}

/** A round search button that widens into a pill, which says what is searched. */
export function SearchMorph({
  label,
  name,
  avatar,
  avatarSeed,
  progress,
  end,
  expandedWidth,
  onPress,
  ref,
}: SearchMorphProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const morph = useDerivedValue(() => withTiming(progress.get(), SEARCH_MORPH))

  const shapeStyle = useAnimatedStyle(() => ({
    width: interpolate(morph.get(), [0, 1], [SEARCH_MORPH_SIZE, expandedWidth]),
    paddingLeft: interpolate(
      morph.get(),
      [0, 1],
      [SEARCH_MORPH_COLLAPSED_HORIZONTAL_PADDING, SEARCH_MORPH_EXPANDED_LEFT_PADDING_WITH_BADGE],
    ),
    paddingRight: interpolate(
      morph.get(),
      [0, 1],
      [SEARCH_MORPH_COLLAPSED_HORIZONTAL_PADDING, SEARCH_MORPH_EXPANDED_HORIZONTAL_PADDING],
    ),
  }))
  const iconStyle = useAnimatedStyle(() => ({
    width: interpolate(morph.get(), [0, 1], [SEARCH_MORPH_ICON_WIDTH, 0]),
    opacity: 1 - morph.get(),
    transform: [{translateX: morph.get() * SEARCH_MORPH_ICON_TRANSLATE_X}],
  }))
  const contentStyle = useAnimatedStyle(() => {
    const revealed = interpolate(
      morph.get(),
      [SEARCH_MORPH_CONTENT_REVEAL_THRESHOLD, 1],
      [0, 1],
      Extrapolation.CLAMP,
    )
    const translateX = (1 - revealed) * SEARCH_MORPH_CONTENT_TRANSLATE_X
    return {opacity: revealed, transform: [{translateX}]}
  })

  return (
    <CustomPressable
      ref={ref}
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.shape, {right: end}, shapeStyle]}
    >
      <Animated.View style={[styles.icon, iconStyle]}>
        <SearchIcon size={HEADER_ICON_SIZE} color={colors.primary} />
      </Animated.View>
      <Animated.View style={[styles.content, contentStyle]}>
        <SearchPill name={name} avatar={avatar} seed={avatarSeed} />
        <Text numberOfLines={1} style={styles.word}>
          {t('common.search')}
        </Text>
      </Animated.View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  shape: {
    position: 'absolute',
    top: (HEADER_CONTENT_HEIGHT - SEARCH_MORPH_SIZE) / 2,
    height: SEARCH_MORPH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: borderRadius.full,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  // The icon is wider than its room.
  icon: {alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  content: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  word: {...typography.regularPlus, flexShrink: 1, color: colors.tertiary},
}))
