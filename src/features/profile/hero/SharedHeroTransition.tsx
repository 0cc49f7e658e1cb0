import {type ReactNode, useRef} from 'react'
import {StyleSheet, View, type ViewInstance} from 'react-native'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'
import type {ImageSource} from '@/data/repositories/records/images'
import {outOfReach} from '@/platform/accessibility'
import type {Size} from '@/platform/geometry'
import {createStyles} from '@/platform/theme'
import {CoverVeil} from '@/ui/cover'
import {between, boxAt} from './flight'
import {FlyingLabel, type FlyingLabelProps} from './FlyingLabel'
import {FlyingPicture} from './FlyingPicture'
import type {SharedHeroTransitionHandle} from './useSharedHeroTransition'

/** Of the way. */
const SOURCE_DECOR_END = 0.2

type SharedHeroTransitionProps = {
  transition: SharedHeroTransitionHandle
  picture: ImageSource
  sourceRadius: number
  targetRadius: number
  /** Of the target at rest, as expected; its decor has this width while the box grows around it. */
  targetSize: Size
  /** What the source draws over its picture, besides its label. */
  sourceDecor: ReactNode
  /** What the target draws over its picture. */
  targetDecor: ReactNode
  label: Omit<FlyingLabelProps, 'transition'>
  /** The page. */
  children: ReactNode
}

/** Holds a page, and above it the box that flies from a card to the page's hero. */
export function SharedHeroTransition({
  transition,
  picture,
  sourceRadius,
  targetRadius,
  targetSize,
  sourceDecor,
  targetDecor,
  label,
  children,
}: SharedHeroTransitionProps) {
  const styles = useStyles()
  const root = useRef<ViewInstance>(null)
  const {progress, fromRect, toRect, ready} = transition

  const pageStyle = useAnimatedStyle(() => ({opacity: transition.pageOpacity.get()}))
  const boxStyle = useAnimatedStyle(() => {
    const {x, y, width, height} = boxAt(progress.get(), fromRect.get(), toRect.get())
    return {
      width,
      height,
      borderRadius: between(sourceRadius, targetRadius, progress.get()),
      opacity: transition.isFlying.get() ? 1 : 0,
      transform: [{translateX: x}, {translateY: y}],
    }
  })
  const sourceStyle = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - progress.get() / SOURCE_DECOR_END),
  }))
  const targetStyle = useAnimatedStyle(() => ({
    height: toRect.get().height,
    opacity: transition.targetDecor.get(),
  }))

  return (
    <View
      ref={root}
      style={styles.filling}
      onLayout={() => root.current?.measureInWindow((x, y) => ready('layout', {x, y}))}
    >
      <Animated.View style={[styles.filling, pageStyle]}>{children}</Animated.View>
      <Animated.View testID="flying-box" {...outOfReach(true)} style={[styles.box, boxStyle]}>
        <CoverVeil />
        <FlyingPicture
          transition={transition}
          source={picture}
          side={1.5 * Math.max(targetSize.width, targetSize.height)}
        />
        <Animated.View style={[StyleSheet.absoluteFill, sourceStyle]}>{sourceDecor}</Animated.View>
        <Animated.View style={[styles.decor, {width: targetSize.width}, targetStyle]}>
          {targetDecor}
        </Animated.View>
        <FlyingLabel transition={transition} {...label} />
      </Animated.View>
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  filling: {flex: 1},
  box: {
    position: 'absolute',
    top: 0,
    left: 0,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  decor: {position: 'absolute', left: 0, bottom: 0},
}))
