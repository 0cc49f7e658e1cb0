import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {TextInput, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {useInputColors} from '@/ui/inputs'
import {MAX_GROUP_NAME_LENGTH} from '../group/limits'

export type Submission = {
  text: string
  /** Asks for a name, which may stay empty. */
  isNamed?: boolean
  disabled?: boolean
  onSubmit: (name: string) => void
}

export function SubmitBar({
  text,
  isNamed = false,
  disabled = false,
  isSubmitting,
  onSubmit,
}: Submission & {isSubmitting: boolean}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const inputColors = useInputColors()
  const [name, setName] = useState('')

  return (
    <View style={[styles.bar, {paddingBottom: Math.max(bottom, spacing.sm)}]}>
      {isNamed ? (
        <TextInput
          {...inputColors}
          value={name}
          onChangeText={setName}
          maxLength={MAX_GROUP_NAME_LENGTH}
          placeholder={t('chat.groupNamePlaceholder')}
          accessibilityLabel={t('chat.groupName')}
          style={styles.name}
        />
      ) : null}
      <Button
        fullWidth
        text={text}
        disabled={disabled}
        loading={isSubmitting}
        onPress={() => onSubmit(name)}
      />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  bar: {
    gap: spacing.sm,
    padding: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.surfaceBorder,
  },
  name: {
    ...typography.large,
    minHeight: 48,
    paddingVertical: 0,
    paddingHorizontal: spacing.md,
    borderRadius: borderRadius.md,
    backgroundColor: colors.elevated,
    color: colors.primary,
  },
}))
