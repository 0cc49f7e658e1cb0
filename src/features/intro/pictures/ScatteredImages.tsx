import {useEffect, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated'
import {useIntroContent} from '@/data/repositories/repositories'
import {playIntroScatteredRevealPulse} from '../timeline/introHaptics'
import {INTRO_TILE_EXPLOSION_DURATION_MS} from '../timeline/introTimeline'
import {schedule} from '../timeline/schedule'
import {usePageHeight} from '../usePageHeight'
import {Tile} from './Tile'
import {stageOf, TILE_CONFIGS, TILE_OPACITY_DURATION_MS} from './tiles'

/** Pictures that burst out of the logo and float around it for as long as somebody sees them. */
export function ScatteredImages({isSeen}: {isSeen: boolean}) {
  const {scatteredImages} = useIntroContent()
  const stage = stageOf(useWindowDimensions().width, usePageHeight())
  const explosionProgress = useSharedValue(0)
  const opacityProgress = useSharedValue(0)
  const [hasLanded, setLanded] = useState(false)

  useEffect(() => {
    playIntroScatteredRevealPulse()
    explosionProgress.set(
      withTiming(1, {
        duration: INTRO_TILE_EXPLOSION_DURATION_MS,
        easing: Easing.bezier(0.16, 1, 0.3, 1),
      }),
    )
    opacityProgress.set(
      withTiming(1, {duration: TILE_OPACITY_DURATION_MS, easing: Easing.inOut(Easing.ease)}),
    )
    return schedule([[INTRO_TILE_EXPLOSION_DURATION_MS, () => setLanded(true)]])
  }, [explosionProgress, opacityProgress])

  return (
    <View style={styles.layer}>
      {TILE_CONFIGS.map(config => {
        const source = scatteredImages.find(({id}) => id === config.id)?.image
        return source ? (
          <Tile
            key={config.id}
            config={config}
            source={source}
            explosionProgress={explosionProgress}
            opacityProgress={opacityProgress}
            floatingEnabled={hasLanded && isSeen}
            stageTop={stage.top}
            stageHeight={stage.height}
            stageWidth={stage.width}
          />
        ) : null
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
})
