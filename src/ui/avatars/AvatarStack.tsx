import {type StyleProp, View, type ViewStyle} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles} from '@/platform/theme'
import {Avatar} from './Avatar'

export const AVATAR_STACK_HEIGHT = 23

type AvatarStackProps = {
  /** Null holds the place of somebody who is still to come. */
  avatars: readonly ({avatar?: ImageSource | null; seed?: string} | null)[]
  max?: number
  /** What lies behind the stack, when it is not the app's background. */
  frameColor?: string
  style?: StyleProp<ViewStyle>
}

export function AvatarStack({avatars, max = 3, frameColor, style}: AvatarStackProps) {
  const styles = useStyles()

  return (
    <View style={[styles.row, style]}>
      {avatars.slice(0, max).map((person, index) => (
        <View
          // Two members may both lack a seed.
          key={`${index} ${person?.seed}`}
          style={[
            styles.frame,
            index > 0 && styles.overlapping,
            frameColor ? {backgroundColor: frameColor} : null,
          ]}
        >
          {person ? (
            <Avatar source={person.avatar} size="miniPlus" seed={person.seed} />
          ) : (
            <View style={styles.place} />
          )}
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
  place: {
    width: AVATAR_STACK_HEIGHT - 3,
    height: AVATAR_STACK_HEIGHT - 3,
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
}))
