const STAGE_HEIGHT_RATIO = 0.52
const TILE_ASPECT_RATIO = 0.8
export const TILE_FLOAT_OFFSET_PX = 3
export const TILE_OPACITY_DURATION_MS = 750

/** In shares of the stage. */
export type TileState = {centerX: number; centerY: number; width: number; opacity: number}

export type TileConfig = {
  /** Names the picture. */
  id: string
  zIndex: number
  /** 1 sinks while it floats, -1 rises. */
  floatDirection: 1 | -1
  floatDelayMs: number
  floatDurationMs: number
  end: TileState
}

export type Stage = {top: number; width: number; height: number}

export const TILE_INITIAL_STATE: TileState = {centerX: 0.5, centerY: 0.5, width: 0.05, opacity: 0}

export const TILE_CONFIGS: readonly TileConfig[] = [
  tile('yellow-top-left', 2, -1, 300, [0.168, 0.23609, 0.136]),
  tile('yellow-top-right', 2, 1, 400, [0.869, 0.29822, 0.102]),
  tile('yellow-bottom-left', 2, -1, 500, [0.16, 0.67898, 0.146]),
  tile('yellow-bottom-right', 2, 1, 600, [0.8425, 0.69551, 0.125]),
  tile('green', 3, 1, 100, [0.393, 0.12551, 0.202]),
  tile('red', 3, -1, 200, [0.6345, 0.21158, 0.169]),
  tile('blue', 3, -1, 0, [0.321, 0.80609, 0.11]),
  tile('stop-flash', 3, 1, 700, [0.569, 0.79868, 0.258]),
]

/** The later a tile sets out, the slower it floats. */
function tile(
  id: string,
  zIndex: number,
  floatDirection: 1 | -1,
  floatDelayMs: number,
  [centerX, centerY, width]: readonly [number, number, number],
): TileConfig {
  const end = {centerX, centerY, width, opacity: 1}
  const floatDurationMs = 3000 + 1.5 * floatDelayMs
  return {id, zIndex, floatDirection, floatDelayMs, floatDurationMs, end}
}

export function stageOf(windowWidth: number, pageHeight: number): Stage {
  const height = pageHeight * STAGE_HEIGHT_RATIO
  return {top: (pageHeight - height) / 2, width: windowWidth, height}
}

export function tileBox({centerX, centerY, width: share}: TileState, stage: Stage) {
  const width = share * stage.width
  const height = width / TILE_ASPECT_RATIO
  return {
    left: centerX * stage.width - width / 2,
    top: stage.top + centerY * stage.height - height / 2,
    width,
    height,
  }
}
