import {type StyleProp, View, type ViewStyle} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles} from '@/platform/theme'
import {Avatar} from './Avatar'

export const AVATAR_STACK_HEIGHT = 23

type AvatarStackProps = {
  avatars: readonly {avatar?: ImageSource | null; seed?: string}[]
  max?: number
  /** What lies behind the stack, when it is not the app's background. */
  frameColor?: string
  style?: StyleProp<ViewStyle>
}

export function AvatarStack({avatars, max = 3, frameColor, style}: AvatarStackProps) {
  const styles = useStyles()

  return (
    <View style={[styles.row, style]}>
      {avatars.slice(0, max).map(({avatar, seed}, index) => (
        <View
          // Two members may both lack a seed.
          key={`${index} ${seed}`}
          style={[
            styles.frame,
            index > 0 && styles.overlapping,
            frameColor ? {backgroundColor: frameColor} : null,
          ]}
        >
          <Avatar source={avatar} size="miniPlus" seed={seed} />
        </View>
      ))}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  row: {flexDirection: 'row'},
  frame: {
    width: AVATAR_STACK_HEIGHT,
    height: AVATAR_STACK_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.background,
  },
  overlapping: {marginLeft: -8},
}))
