import {useIsFocused} from '@react-navigation/native'
import {useReducer, useState} from 'react'
import {type LayoutChangeEvent, StyleSheet} from 'react-native'
import Animated, {interpolateColor, useAnimatedStyle} from 'react-native-reanimated'
import {outOfReach} from '@/platform/accessibility'
import {useIsUnderLaunchSplash} from '@/platform/launchSplash'
import {useTheme} from '@/platform/theme'
import {IntroFooter} from './IntroFooter'
import {IntroLogoLottie} from './IntroLogoLottie'
import {IntroTopText} from './IntroTopText'
import {Page} from './Page'
import {ImageGrid} from './pictures/ImageGrid'
import {ImageStack} from './pictures/ImageStack'
import {IntroFrameFlip} from './pictures/IntroFrameFlip'
import {ScatteredImages} from './pictures/ScatteredImages'
import {SlideCarousel} from './pictures/SlideCarousel'
import {initialIntroAnimation, reduceIntroAnimation} from './timeline/introAnimation'
import {useIntroAnimationHaptics} from './timeline/introHaptics'
import {LAST_STEP_INDEX, NUMBER_OF_STEPS, SLIDE_BG_COLORS} from './timeline/introTimeline'
import {useIntroSteps} from './timeline/useIntroSteps'
import {usePageHeight} from './usePageHeight'

// Made once, so that a step renders none of them anew.
const laterPages = [
  <ImageStack key="stack" />,
  <ImageGrid key="grid" />,
  <SlideCarousel key="slide" />,
]

/** The first thing that a stranger sees: a clip, the logo, and three pages on what Tavik is for. */
export function IntroScreen() {
  const {colors} = useTheme()
  const screenHeight = usePageHeight()
  const isFocused = useIsFocused()
  const isUnderLaunchSplash = useIsUnderLaunchSplash()
  const [animation, dispatch] = useReducer(reduceIntroAnimation, initialIntroAnimation)
  const {activeStep, goOn, scrollY, bgProgress, exitOpacity} = useIntroSteps(screenHeight)
  const [contentTopInset, setContentTopInset] = useState(0)
  const [contentBottomInset, setContentBottomInset] = useState(0)
  useIntroAnimationHaptics(animation.hapticRunId)

  const {background} = colors
  const ground = useAnimatedStyle(() => ({
    opacity: exitOpacity.get(),
    backgroundColor: interpolateColor(bgProgress.get(), [0, 1], [background, SLIDE_BG_COLORS[0]]),
  }))
  const column = useAnimatedStyle(() => ({transform: [{translateY: -scrollY.get()}]}))

  const useSlideWhiteTheme = activeStep === LAST_STEP_INDEX
  const page = {activeStep, scrollY, screenHeight, contentTopInset, contentBottomInset}

  return (
    // Fades as one picture, not piece by piece.
    <Animated.View
      {...outOfReach(!isFocused)}
      needsOffscreenAlphaCompositing
      style={[styles.screen, ground]}
    >
      {animation.step3Started && (
        <IntroTopText
          activeStep={activeStep}
          useSlideWhiteTheme={useSlideWhiteTheme}
          onLayout={event => setContentTopInset(heightOf(event))}
        />
      )}
      <Animated.View style={[styles.column, column]}>
        <Page {...page} index={0}>
          {animation.step3Started && <ScatteredImages isSeen={isFocused && activeStep === 0} />}
          {!animation.flipDone && !isUnderLaunchSplash && (
            <IntroFrameFlip
              onPlaybackStart={() => dispatch({type: 'startHaptics'})}
              onLogoStart={() => dispatch({type: 'startLogo'})}
              onComplete={() => dispatch({type: 'completeFlip'})}
            />
          )}
          <IntroLogoLottie
            start={animation.logoStarted}
            onStep3Start={() => dispatch({type: 'startStep3'})}
          />
        </Page>
        {laterPages.map((content, index) => (
          <Page {...page} key={index} index={index + 1}>
            {content}
          </Page>
        ))}
      </Animated.View>
      {animation.step3Started && (
        <IntroFooter
          onStart={goOn}
          activeStep={activeStep}
          numberOfSteps={NUMBER_OF_STEPS}
          lastStepIndex={LAST_STEP_INDEX}
          useSlideWhiteTheme={useSlideWhiteTheme}
          onControlsLayout={event => setContentBottomInset(heightOf(event))}
        />
      )}
    </Animated.View>
  )
}

function heightOf({nativeEvent}: LayoutChangeEvent): number {
  return nativeEvent.layout.height
}

const styles = StyleSheet.create({
  screen: {flex: 1, overflow: 'hidden'},
  column: StyleSheet.absoluteFill,
})
