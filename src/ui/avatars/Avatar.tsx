import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles} from '@/platform/theme'
import {AppImage} from '@/ui/images'
import {defaultAvatarBorderWidth} from './defaultAvatar'
import {DefaultAvatarFill} from './DefaultAvatarFill'

const diameters = {
  micro: 14,
  mini: 16,
  miniPlus: 20,
  extraSmall: 24,
  smallPlus: 32,
  small: 40,
  medium: 56,
  large: 88,
}

type AvatarProps = {
  source?: ImageSource | null
  size?: keyof typeof diameters
  /** Draws a ring around the avatar, at some distance. */
  borderColor?: string
  /** Chooses the colour that stands in for a picture: as a rule the user's id. */
  seed?: string
  style?: StyleProp<ViewStyle>
}

export function Avatar({source, size = 'small', borderColor, seed, style}: AvatarProps) {
  const styles = useStyles()
  const diameter = diameters[size]
  const hasPicture = source !== undefined && source !== null

  const avatar = (
    <View
      style={[
        styles.circle,
        {width: diameter, height: diameter},
        !hasPicture && [styles.withoutPicture, {borderWidth: defaultAvatarBorderWidth(diameter)}],
        style,
      ]}
    >
      {hasPicture ? (
        <AppImage
          source={source}
          contentFit="cover"
          cachePolicy="memory-disk"
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <DefaultAvatarFill seed={seed} />
      )}
    </View>
  )
  if (!borderColor) return avatar

  const ring = {width: diameter + 6, height: diameter + 6, borderColor}
  return <View style={[styles.ring, ring]}>{avatar}</View>
}

const useStyles = createStyles(({borderRadius, colors, colorPalette}) => ({
  circle: {borderRadius: borderRadius.full, overflow: 'hidden', backgroundColor: colors.elevated},
  // White behind the disc too: another colour would show as a hairline inside the border.
  withoutPicture: {borderColor: colorPalette.white, backgroundColor: colorPalette.white},
  ring: {padding: 1.5, borderWidth: 1.5, borderRadius: borderRadius.full},
}))
