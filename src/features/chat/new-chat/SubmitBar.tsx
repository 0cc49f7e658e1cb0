import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {FittingInput} from '@/ui/inputs'
import {MAX_GROUP_NAME_LENGTH} from '../group/limits'

export type Submission = {
  text: string
  /** Of a new group, which may stay empty. */
  groupName?: string
  onRename?: (groupName: string) => void
  disabled?: boolean
  onSubmit: () => void
}

export function SubmitBar({
  text,
  groupName,
  onRename,
  disabled = false,
  isSubmitting,
  onSubmit,
}: Submission & {isSubmitting: boolean}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()

  return (
    <View style={[styles.bar, {paddingBottom: Math.max(bottom, spacing.sm)}]}>
      {groupName === undefined ? null : (
        <FittingInput
          value={groupName}
          onChangeText={onRename}
          maxLength={MAX_GROUP_NAME_LENGTH}
          placeholder={t('chat.groupNamePlaceholder')}
          accessibilityLabel={t('chat.groupName')}
          style={styles.name}
        />
      )}
      <Button fullWidth text={text} disabled={disabled} loading={isSubmitting} onPress={onSubmit} />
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
