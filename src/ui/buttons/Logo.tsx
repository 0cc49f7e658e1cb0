import Svg, {Circle} from 'react-native-svg'
import {useTheme} from '@/platform/theme'

type LogoProps = {width?: number; height?: number; color?: string}

const DOT_RADIUS = 3.14
const DOTS = [
  {x: 10.01, y: 3.13},
  {x: 10.01, y: 18.96},
  {x: 3.14, y: 7.09},
  {x: 16.88, y: 15},
  {x: 16.88, y: 7.09},
  {x: 3.14, y: 15},
]

/** The six dots of the app's mark. */
export function Logo({width = 20, height = 23, color}: LogoProps) {
  const {colors} = useTheme()

  return (
    <Svg width={width} height={height} viewBox="0 0 20 23" fill={color ?? colors.primary}>
      {DOTS.map(({x, y}) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={DOT_RADIUS} />
      ))}
    </Svg>
  )
}
