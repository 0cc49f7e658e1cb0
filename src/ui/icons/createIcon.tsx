import {type ComponentType, memo, useId} from 'react'
import Svg, {Defs, LinearGradient, Path, Stop} from 'react-native-svg'
import drawings from './icons.json'

export type IconProps = {size?: number; color?: string}

/** These icons have no colour of their own. */
export type InkedIconProps = IconProps & {color: string}

export type TabIconProps = InkedIconProps & {focused?: boolean}

type Options = IconProps & {
  focused?: boolean
  muted?: boolean
  eyeColor?: string
  background?: string
}

/** A line when it has a `strokeWidth`, else a filled shape; paints are colours or names of them. */
type Shape = {
  d: string
  strokeWidth?: number
  strokeLinecap?: 'round' | 'square'
  strokeLinejoin?: 'round'
  strokeMiterlimit?: number
  fillRule?: 'evenodd'
  fill?: string
  stroke?: string
  opacity?: number
}

type Drawing = {
  viewBox: string
  size: number
  color?: string
  gradient?: {x1: number; y1: number; x2: number; y2: number; from: string; to: string}
  elements: Shape[]
  focused?: Shape[]
  muted?: Shape[]
}

const INK = '#0D0D0D'

/** Browsers would squeeze an icon beside a long text. */
export const KEEPS_SIZE = {flexShrink: 0}

export function createIcon<Props extends Options = IconProps>(
  name: keyof typeof drawings,
): ComponentType<Props> {
  const drawing = drawings[name] as Drawing
  const [, , boxWidth = 1, boxHeight = 1] = drawing.viewBox.split(' ').map(Number)
  // `size` is the height of a tall icon and both sides of every other.
  const narrowness = Math.min(1, boxWidth / boxHeight)

  function Icon({size = drawing.size, color = drawing.color ?? INK, ...options}: Options) {
    const gradientId = `icon${useId().replace(/\W/g, '')}`
    const {gradient} = drawing
    const paints: Record<string, string | undefined> = {
      color,
      eyeColor: options.eyeColor ?? '#07C160',
      background: options.background,
      gradient: `url(#${gradientId})`,
    }
    const paint = (given = 'color') => paints[given] ?? given
    const shapes =
      (options.focused && drawing.focused) || (options.muted && drawing.muted) || drawing.elements

    return (
      <Svg
        width={size * narrowness}
        height={size}
        viewBox={drawing.viewBox}
        fill="none"
        style={KEEPS_SIZE}
      >
        {gradient && (
          <Defs>
            <LinearGradient
              id={gradientId}
              gradientUnits="userSpaceOnUse"
              x1={gradient.x1}
              y1={gradient.y1}
              x2={gradient.x2}
              y2={gradient.y2}
            >
              <Stop offset={0} stopColor={gradient.from} />
              <Stop offset={1} stopColor={gradient.to} />
            </LinearGradient>
          </Defs>
        )}
        {shapes.map(({fill, stroke, ...shape}) => (
          <Path
            key={shape.d}
            {...shape}
            clipRule={shape.fillRule}
            fill={shape.strokeWidth && !fill ? 'none' : paint(fill)}
            stroke={shape.strokeWidth ? paint(stroke) : 'none'}
          />
        ))}
      </Svg>
    )
  }

  Icon.displayName = name
  return memo(Icon)
}
