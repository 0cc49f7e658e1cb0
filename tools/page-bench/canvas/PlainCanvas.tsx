import {Image} from 'expo-image'
import {memo, startTransition, useMemo, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import {useAnimatedReaction, useSharedValue} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {type CanvasCamera, viewportRect} from '@/features/canvas/camera/camera'
import {readCamera, useCamera} from '@/features/canvas/camera/useCamera'
import {useCanvasGestures} from '@/features/canvas/camera/useCanvasGestures'
import {useWorldMotion, WorldLayer} from '@/features/canvas/camera/WorldLayer'
import {type CanvasInstance, getVisibleInstances} from '@/features/canvas/world/instances'
import {buildCanvasLayout, getLayoutElements} from '@/features/canvas/world/layout'
import {createRenderResolver} from '@/features/canvas/world/renderResolver'
import type {Size} from '@/platform/geometry'
import {elements} from './elements'

const BUCKET = 280

type Bucket = {bx: number; by: number; bs: number}

function bucketOf({camX, camY, scale}: CanvasCamera): Bucket {
  'worklet'
  return {
    bx: Math.floor(camX / BUCKET),
    by: Math.floor(camY / BUCKET),
    bs: Math.round(scale * 4),
  }
}

/** Half a window more on each side, and a bucket. */
function cullRect({bx, by, bs}: Bucket, {width, height}: Size) {
  const scale = Math.max(bs / 4, 0.55)
  return viewportRect(
    {camX: (bx + 0.5) * BUCKET, camY: (by + 0.5) * BUCKET, scale},
    {width: 2 * (width + BUCKET * scale), height: 2 * (height + BUCKET * scale)},
  )
}

/** The world as it is written down: every bucket renders the tiles that it adds and drops the rest. */
export function PlainCanvas() {
  const viewport = useWindowDimensions()
  const [{layout, resolver}] = useState(() => {
    const layoutElements = getLayoutElements(null, elements)
    return {
      layout: buildCanvasLayout(layoutElements, viewport.width),
      resolver: createRenderResolver(
        () => elements.slice(0, 2880),
        () => layoutElements.length,
      ),
    }
  })
  const camera = useCamera({camX: 0, camY: 0, scale: 1})
  const [bucket, setBucket] = useState(() => bucketOf({camX: 0, camY: 0, scale: 1}))
  const follow = (next: Bucket) => startTransition(() => setBucket(next))
  useAnimatedReaction(
    () => bucketOf(readCamera(camera)),
    (next, before) => {
      if (next.bx === before?.bx && next.by === before.by && next.bs === before.bs) return
      scheduleOnRN(follow, next)
    },
  )
  const instances = useMemo(
    () => getVisibleInstances(layout, cullRect(bucket, viewport), resolver.resolve),
    [layout, bucket, viewport, resolver],
  )
  const motion = useWorldMotion(camera, viewport)
  const openProgress = useSharedValue(0)
  const gesture = useCanvasGestures({
    camera,
    viewport,
    openProgress,
    onTap: ignore,
    onLongPress: ignore,
    onDeepPinch: ignore,
    onOpen: ignore,
  })

  return (
    <GestureDetector gesture={gesture}>
      <View style={styles.viewport}>
        <WorldLayer motion={motion}>
          {instances.map(instance => (
            <Tile key={instance.instanceKey} instance={instance} />
          ))}
        </WorldLayer>
      </View>
    </GestureDetector>
  )
}

const Tile = memo(
  function Tile({instance}: {instance: CanvasInstance}) {
    const {worldX, worldY, width, height, element, placeholderColor} = instance
    return (
      <View
        style={[
          styles.tile,
          {left: worldX, top: worldY, width, height},
          {backgroundColor: placeholderColor ?? '#eee'},
        ]}
      >
        <Image source={element.image} transition={280} style={styles.picture} />
      </View>
    )
  },
  (one, other) => one.instance.element === other.instance.element,
)

function ignore() {}

const styles = StyleSheet.create({
  viewport: {flex: 1, overflow: 'hidden'},
  tile: {position: 'absolute', overflow: 'hidden', borderRadius: 3},
  picture: {width: '100%', height: '100%'},
})
