import Svg, {Circle, Path} from 'react-native-svg'
import {colorPalette} from '@/platform/theme'

type EyeIconProps = {size?: number; color?: string}

const STROKE_WIDTH = 1.75

/** The text of a password field can be read. */
export function EyeOnIcon({size = 24, color = colorPalette.black}: EyeIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d="M1.5 12C4.2 7.6 7.8 5.25 12 5.25S19.8 7.6 22.5 12c-2.7 4.4-6.3 6.75-10.5 6.75S4.2 16.4 1.5 12Z"
        stroke={color}
        strokeWidth={STROKE_WIDTH}
        strokeLinejoin="round"
      />
      <Circle cx={12} cy={12} r={3.5} stroke={color} strokeWidth={STROKE_WIDTH} />
    </Svg>
  )
}

/** The text of a password field is masked. */
export function EyeOffIcon({size = 24, color = colorPalette.black}: EyeIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      {OUTLINES.map(d => (
        <Path
          key={d}
          d={d}
          stroke={color}
          strokeWidth={STROKE_WIDTH}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
      <Path d="M3 3 21 21" stroke={color} strokeWidth={STROKE_WIDTH} strokeLinecap="round" />
    </Svg>
  )
}

/** The eye and its pupil, both open where the diagonal crosses them. */
const OUTLINES = [
  'M9.6 5.5A10.6 10.6 0 0 1 12 5.25c4.2 0 7.8 2.35 10.5 6.75a18 18 0 0 1-2.9 3.6',
  'M6.1 7.2A17 17 0 0 0 1.5 12c2.7 4.4 6.3 6.75 10.5 6.75 1.8 0 3.5-.4 5.1-1.3',
  'M9.6 9.5a3.5 3.5 0 0 0 4.9 4.9',
]
