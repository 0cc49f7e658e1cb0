import type {ComponentType} from 'react'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {ErrorIcon, type IconProps} from '@/ui/icons'

type FieldErrorProps = {text: string; Icon?: ComponentType<IconProps>; iconSize?: number}

export function FieldError({text, Icon = ErrorIcon, iconSize = 11}: FieldErrorProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <View role="alert" style={styles.row}>
      <Icon size={iconSize} color={colors.alert} />
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, marginTop: spacing.xs},
  text: {...typography.caption, flexShrink: 1, color: colors.alert},
}))
