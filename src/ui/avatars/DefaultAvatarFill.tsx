import {useId} from 'react'
import Svg, {Circle, Defs, RadialGradient, Stop} from 'react-native-svg'
import {defaultAvatarColor} from './defaultAvatar'

/** The rim is half whitened, the middle keeps the pure colour. */
const FADE = [
  {offset: 0, opacity: 0},
  {offset: 0.35, opacity: 0},
  {offset: 0.55, opacity: 0.085},
  {offset: 0.72, opacity: 0.225},
  {offset: 0.87, opacity: 0.375},
  {offset: 1, opacity: 0.5},
]

/** Stands for a user without a picture: a disc in a colour of their own. */
export function DefaultAvatarFill({seed}: {seed?: string}) {
  const fadeId = useId()

  return (
    <Svg width="100%" height="100%" viewBox="0 0 100 100">
      <Defs>
        <RadialGradient id={fadeId} cx={50} cy={50} r={50} gradientUnits="userSpaceOnUse">
          {FADE.map(({offset, opacity}) => (
            <Stop key={offset} offset={offset} stopColor="#FFFFFF" stopOpacity={opacity} />
          ))}
        </RadialGradient>
      </Defs>
      <Circle cx={50} cy={50} r={50} fill={defaultAvatarColor(seed)} />
      <Circle cx={50} cy={50} r={50} fill={`url(#${fadeId})`} />
    </Svg>
  )
}
