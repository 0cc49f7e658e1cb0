import type {Size} from '@/platform/geometry'

// Pictures thrown onto each other as on a table, always in the same way. Laid out on a sheet of
// 1080 by 1920 that is stretched to the card.
const SHEET = {width: 1080, height: 1920}
const LARGEST_PICTURE = {width: 1040, height: 1880}
const SHADOW = {dy: 4, blur: 8}

const MOST_SHOWN = 5
const LEAST_SLOTS = 30

const PLACEMENT_TRIES = 50
const LEAST_DISTANCE = 350

/** Where a picture's middle lies, seen from the middle of the sheet, and how much of it it takes. */
export type SeededCardLayout = {offsetX: number; offsetY: number; scale: number}

/** From 0 to 1, the same for the same seed on every phone. */
function seededRandom(seed: number): number {
  const value = Math.sin(seed * 12.9898) * 43758.5453
  return value - Math.floor(value)
}

export function generateClusterShareLayouts(count: number): SeededCardLayout[] {
  const layouts: SeededCardLayout[] = []
  for (let slot = 0; slot < count; slot++) layouts.push(placeAmong(layouts, slot))
  return layouts
}

/** Keeps a distance from the earlier pictures while there is room; later ones just fall. */
function placeAmong(placed: readonly SeededCardLayout[], slot: number): SeededCardLayout {
  let layout = throwPicture(slot, 0)
  for (let attempt = 1; attempt < PLACEMENT_TRIES && !isFree(layout, placed); attempt++) {
    layout = throwPicture(slot, attempt)
  }
  return layout
}

function throwPicture(slot: number, attempt: number): SeededCardLayout {
  const seed = slot * 53 + attempt * 17 + 42
  return {
    offsetX: seededRandom(seed) * 360 - 180,
    offsetY: seededRandom(seed + 1) * 600 - 300,
    scale: 0.55 + seededRandom(seed + 3) * 0.25,
  }
}

function isFree(layout: SeededCardLayout, placed: readonly SeededCardLayout[]) {
  return placed.every(
    other =>
      Math.hypot(layout.offsetX - other.offsetX, layout.offsetY - other.offsetY) >= LEAST_DISTANCE,
  )
}

/** Few pictures come round several times, each time in another place. */
export function getSeededSlotCount(imageCount: number): number {
  return Math.max(imageCount, LEAST_SLOTS)
}

export function getSeededCardRect(layout: SeededCardLayout, image: Size, card: Size) {
  const scaleX = card.width / SHEET.width
  const scaleY = card.height / SHEET.height
  const zoom =
    layout.scale *
    Math.min(LARGEST_PICTURE.width / image.width, LARGEST_PICTURE.height / image.height)
  const width = image.width * zoom
  const height = image.height * zoom
  return {
    rect: {
      x: (SHEET.width / 2 + layout.offsetX - width / 2) * scaleX,
      y: (SHEET.height / 2 + layout.offsetY - height / 2) * scaleY,
      width: width * scaleX,
      height: height * scaleY,
    },
    shadowDy: SHADOW.dy * scaleY,
    shadowBlur: SHADOW.blur * scaleY,
  }
}

/** With each frame one more picture falls, and the lowest goes. */
export function isSeededSlotVisible(frame: number, totalSlots: number, slot: number): boolean {
  'worklet'
  const fallen = Math.min(MOST_SHOWN + (frame % totalSlots), totalSlots)
  return slot < fallen && slot >= fallen - MOST_SHOWN
}
