import {memo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {Size} from '@/platform/geometry'
import {useTheme} from '@/platform/theme'
import {type CanvasCamera, MIN_SCALE, viewportRect} from '../camera/camera'
import {type CameraValues, readCamera} from '../camera/useCamera'
import {useCameraSteps} from '../camera/useCameraSteps'
import type {CanvasWorld} from '../world/world'
import {type ColumnStrip, stripsWithin} from './strips'

// In screen points. A fling needs some frames to cross the margin.
const STEP = 100
const MARGIN = 250

type ColorStripsProps = {
  world: CanvasWorld
  camera: CameraValues
  viewport: Size
  /** All tiles in the same quiet colour, as their elements are about to change. */
  isBlank: boolean
}

/**
 * The colours of all tiles in few views, which no fling outruns. The pictures above them take their
 * time.
 */
export const ColorStrips = memo(function ColorStrips({
  world,
  camera,
  viewport,
  isBlank,
}: ColorStripsProps) {
  const emptyColor = useTheme().colors.emptyCardBackground
  const stripsAt = (view: CanvasCamera, before: readonly ColumnStrip[]) => {
    const size = {width: viewport.width + 2 * MARGIN, height: viewport.height + 2 * MARGIN}
    // Two fingers can pull in a wide stretch of the world at once.
    const scale = Math.max(view.scale / 2, MIN_SCALE)
    const rect = viewportRect({...view, scale}, size)
    return stripsWithin(world, rect, {emptyColor, isBlank}, before)
  }

  const [view, setView] = useState(() => readCamera(camera))
  useCameraSteps(camera, STEP, setView)
  const key = `${isBlank} ${emptyColor}`
  const [shown, setShown] = useState(() => ({world, key, strips: stripsAt(view, [])}))
  const isOutdated = shown.world.layout !== world.layout || shown.key !== key
  const strips = stripsAt(view, isOutdated ? [] : shown.strips)
  if (isOutdated || strips !== shown.strips) setShown({world, key, strips})

  return strips.map(strip => <Strip key={strip.key} strip={strip} />)
})

const Strip = memo(function Strip({strip}: {strip: ColumnStrip}) {
  const {x, y, width, height, colors} = strip
  return <View style={[styles.strip, {left: x, top: y, width, height, backgroundImage: colors}]} />
})

const styles = StyleSheet.create({
  strip: {position: 'absolute'},
})
