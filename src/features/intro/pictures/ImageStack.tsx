import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useIntroContent} from '@/data/repositories/repositories'
import {AppImage} from '@/ui/images'

const HEIGHT_FACTORS = [0.75, 0.4, 1]
const FACTOR_SUM = 2.15
const WINDOW_SHARE = 0.52
const ENLARGEMENT = 1.2
const ASPECT_RATIO = 0.8
const GAP = 16

/** Three pictures below each other, sized to the window. */
export function ImageStack() {
  const {stackImages} = useIntroContent()
  const heights = stackHeights(useWindowDimensions().height)

  return (
    <View style={styles.column}>
      {stackImages.map((source, index) => (
        <AppImage
          key={index}
          source={source}
          contentFit="cover"
          style={{height: heights[index], aspectRatio: ASPECT_RATIO}}
        />
      ))}
    </View>
  )
}

function stackHeights(windowHeight: number): number[] {
  const base = (windowHeight * WINDOW_SHARE - 2 * GAP) / FACTOR_SUM
  return HEIGHT_FACTORS.map(factor => base * factor * ENLARGEMENT)
}

const styles = StyleSheet.create({
  column: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: GAP},
})
