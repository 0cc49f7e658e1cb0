import {useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {createStyles} from '@/platform/theme'
import {BAR_SHADOW, getBarBottom} from '@/ui/layout'
import {BarLayer} from './BarLayer'
import {getBarMode} from './barMode'
import {BAR_PILL_RADIUS, fittingWidth, getBarSize} from './barSize'
import {BottomFade} from './BottomFade'
import {MessageBarMeasure} from './MessageBarContent'
import {useBarMotion} from './useBarMotion'
import {useShownBar} from './useShownBar'

/** The one floating bar: the tabs, or what the focused screen puts in their place. */
export function DynamicBar() {
  const styles = useStyles()
  const {width: windowWidth} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const [messageWidth, setMessageWidth] = useState(0)

  const isHidden = useTabBarStore(bar => bar.hidden)
  const bar = useShownBar()
  const mode = getBarMode(bar)
  const size = getBarSize(bar, windowWidth, messageWidth)
  const {transition, contentIndex, frameStyle, fadeStyle} = useBarMotion({mode, ...size, isHidden})
  const layers = [...new Set([transition.from, transition.to])]

  return (
    <>
      <BottomFade style={fadeStyle} />
      {bar.barMessage && <MessageBarMeasure message={bar.barMessage} onWidth={setMessageWidth} />}
      <View style={[styles.place, {bottom: getBarBottom(bottom)}]}>
        <Animated.View
          pointerEvents="box-none"
          style={[styles.frame, frameStyle]}
          aria-hidden={isHidden}
        >
          <View style={styles.shadow} />
          <View style={styles.fill} />
          <View style={styles.border} />
          {layers.map(layer => (
            <BarLayer
              key={layer}
              mode={layer}
              content={bar}
              messageWidth={fittingWidth(messageWidth, windowWidth)}
              isTouchable={layer === mode && !isHidden}
              transition={transition}
              contentIndex={contentIndex}
            />
          ))}
        </Animated.View>
      </View>
    </>
  )
}

const useStyles = createStyles(({colors}) => {
  const pill = {
    position: 'absolute',
    inset: 0,
    borderRadius: BAR_PILL_RADIUS,
    pointerEvents: 'none',
  } as const
  return {
    place: {
      position: 'absolute',
      left: 0,
      right: 0,
      zIndex: 1,
      alignItems: 'center',
      pointerEvents: 'box-none',
    },
    frame: {borderRadius: BAR_PILL_RADIUS},
    shadow: {...pill, boxShadow: BAR_SHADOW},
    fill: {...pill, backgroundColor: colors.pillElevated},
    border: {...pill, borderWidth: 0.5, borderColor: colors.surfaceBorder},
  }
})
