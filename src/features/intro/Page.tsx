import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import {outOfReach} from '@/platform/accessibility'
import {PAGE_CONTENT_BOTTOM_PADDING, PAGE_CONTENT_TOP_PADDING} from './timeline/introTimeline'

type PageProps = {
  index: number
  activeStep: number
  scrollY: SharedValue<number>
  screenHeight: number
  contentTopInset?: number
  contentBottomInset?: number
  children: ReactNode
}

/** One of the pages below each other, opaque in its place and invisible one page away. */
export function Page({
  index,
  activeStep,
  scrollY,
  screenHeight,
  contentTopInset = 0,
  contentBottomInset = 0,
  children,
}: PageProps) {
  const fade = useAnimatedStyle(() => {
    const place = index * screenHeight
    const around = [place - screenHeight, place, place + screenHeight]
    return {opacity: interpolate(scrollY.get(), around, [0, 1, 0], Extrapolation.CLAMP)}
  })

  return (
    <Animated.View
      {...outOfReach(index !== activeStep)}
      style={[{height: screenHeight}, fade]}
      testID={`intro-page-${index}`}
    >
      {index === 0 ? (
        children
      ) : (
        <View
          style={[
            styles.content,
            {
              top: contentTopInset + PAGE_CONTENT_TOP_PADDING,
              bottom: contentBottomInset + PAGE_CONTENT_BOTTOM_PADDING,
            },
          ]}
        >
          {children}
        </View>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({content: {position: 'absolute', left: 0, right: 0}})
