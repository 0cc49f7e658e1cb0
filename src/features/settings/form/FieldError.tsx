import type {ComponentType} from 'react'
import {Text, useWindowDimensions, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {ErrorIcon, type IconProps} from '@/ui/icons'

type FieldErrorProps = {text: string; Icon?: ComponentType<IconProps>; iconSize?: number}

export function FieldError({text, Icon = ErrorIcon, iconSize = 11}: FieldErrorProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const {fontScale} = useWindowDimensions()
  return (
    <View role="alert" accessibilityLiveRegion="polite" style={styles.row}>
      <Icon size={iconSize * fontScale} color={colors.alert} />
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, marginTop: spacing.xs},
  text: {...typography.caption, flexShrink: 1, color: colors.alert},
}))
