import {type StyleProp, Text, type TextStyle} from 'react-native'
import {createStyles} from '@/platform/theme'

type EmptyTextProps = {text: string; style?: StyleProp<TextStyle>}

/** Says in a list's place, in a few words, that there is nothing. */
export function EmptyText({text, style}: EmptyTextProps) {
  const styles = useStyles()
  return <Text style={[styles.text, style]}>{text}</Text>
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  text: {
    ...typography.regular,
    padding: spacing.xl,
    textAlign: 'center',
    color: colors.tertiary,
  },
}))
