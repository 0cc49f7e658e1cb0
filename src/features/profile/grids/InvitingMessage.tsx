import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'

type InvitingMessageProps = {
  title: string
  hint: string
  action: {text: string; onPress: () => void}
  /** Above the title. */
  children?: ReactNode
}

/** Tells users of an empty page of their own what it is for, and how to fill it. */
export function InvitingMessage({title, hint, action, children}: InvitingMessageProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <View style={styles.column}>
      {children}
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.hint}>{hint}</Text>
      <Button
        variant="secondary"
        size="regular"
        fitContent
        backgroundColor={colors.sheetElevated}
        style={styles.button}
        {...action}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  column: {width: '100%', maxWidth: 360, alignItems: 'center'},
  title: {...typography.headingMedium, textAlign: 'center', color: colors.primary},
  hint: {
    ...typography.regular,
    marginTop: spacing.xs,
    textAlign: 'center',
    color: colors.tertiary,
  },
  button: {marginTop: spacing.lg, paddingHorizontal: spacing.lg},
}))
