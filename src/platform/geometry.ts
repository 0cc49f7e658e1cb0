export type Size = {width: number; height: number}

export type Rect = Size & {x: number; y: number}

/** The largest size of that shape inside the area. */
export function fitInto(area: Size, {width, height}: Size): Size {
  const scale = Math.min(area.width / width, area.height / height)
  return {width: width * scale, height: height * scale}
}
