const POINT_COUNT = 96

/** The path of a rounded block whose sides bulge a little, filling the given size. */
export function superellipsePath(width: number, height: number, exponent: number): string {
  const bend = (value: number) => Math.sign(value) * Math.abs(value) ** (2 / exponent)
  const points = Array.from({length: POINT_COUNT}, (_, index) => {
    const angle = (2 * Math.PI * index) / POINT_COUNT
    const x = (width / 2) * (1 + bend(Math.cos(angle)))
    const y = (height / 2) * (1 + bend(Math.sin(angle)))
    return `${x.toFixed(2)} ${y.toFixed(2)}`
  })
  return `M${points.join('L')}Z`
}
