import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {ErrorIcon} from '@/ui/icons'

export function FieldError({text}: {text: string}) {
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <View role="alert" style={styles.row}>
      <ErrorIcon size={11} color={colors.alert} />
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, marginTop: spacing.xs},
  text: {...typography.caption, flexShrink: 1, color: colors.alert},
}))
