import {Canvas, type CanvasRef, Fill} from '@shopify/react-native-skia'
import type {RefObject} from 'react'
import {StyleSheet, View} from 'react-native'
import type {Size} from '@/platform/geometry'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles} from '@/platform/theme'
import {type CardContent, CardDrawing} from './CardDrawing'
import {useFrameNumber} from './useFrameNumber'

export type CardCanvas = RefObject<CanvasRef | null>

type ShareClusterCardProps = CardContent & {
  size: Size
  backgroundColor: string
  /** While the user looks at the card, its pictures change. */
  isActive: boolean
  /** Makes the picture of what the card shows, without its round corners and border. */
  canvasRef: CardCanvas
}

export function ShareClusterCard({
  size,
  backgroundColor,
  isActive,
  canvasRef,
  ...content
}: ShareClusterCardProps) {
  const styles = useStyles()
  const reducedMotion = useReducedMotion()
  const frame = useFrameNumber(isActive && content.images.length > 1 && !reducedMotion)

  return (
    <View style={[styles.frame, size]}>
      {/* In the colours that every other app understands. */}
      <Canvas ref={canvasRef} colorSpace="srgb" style={StyleSheet.absoluteFill}>
        <Fill color={backgroundColor} />
        <CardDrawing {...content} card={size} frame={frame} />
      </Canvas>
      <View style={styles.border} />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  frame: {borderRadius: borderRadius.lg, overflow: 'hidden', backgroundColor: colors.sheetElevated},
  border: {
    position: 'absolute',
    inset: 0,
    borderRadius: borderRadius.lg,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    pointerEvents: 'none',
  },
}))
