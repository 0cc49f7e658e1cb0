import type {Ref} from 'react'
import Svg, {Circle, Path, Rect, type SvgProps} from 'react-native-svg'
import {KEEPS_SIZE} from './createIcon'

type Attributes = Record<string, string | number>

export type ShapeList = (readonly [kind: string, attributes: Attributes])[]

type LucideIconProps = Omit<SvgProps, 'ref'> & {
  ref?: Ref<Svg>
  color?: string
  size?: number | string
  strokeWidth?: number | string
  /** Keeps the drawn line `strokeWidth` points wide at every size. */
  absoluteStrokeWidth?: boolean
}

const BOX = 24

const kinds = new Map<string, typeof Circle | typeof Rect>([
  ['circle', Circle],
  ['rect', Rect],
])

/** Makes an icon from a list of outlines, which take their paint from the surface. */
export function createLucideIcon(name: string, shapes: ShapeList) {
  function LucideIcon({
    color = 'currentColor',
    size = BOX,
    strokeWidth = 2,
    absoluteStrokeWidth = false,
    ...surface
  }: LucideIconProps) {
    return (
      <Svg
        width={size}
        height={size}
        viewBox={`0 0 ${BOX} ${BOX}`}
        fill="none"
        stroke={color}
        strokeWidth={absoluteStrokeWidth ? (Number(strokeWidth) * BOX) / Number(size) : strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
        style={KEEPS_SIZE}
        {...surface}
      >
        {shapes.map(([kind, attributes], index) => {
          const Shape = kinds.get(kind) ?? Path
          return <Shape key={index} {...attributes} />
        })}
      </Svg>
    )
  }

  LucideIcon.displayName = name
  return LucideIcon
}
