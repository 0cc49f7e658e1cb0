import type {Ref} from 'react'
import {useTranslation} from 'react-i18next'
import {type TextInputInstance, View} from 'react-native'
import {CHAT_MAX_BODY_LENGTH} from '@/data/repositories/records/chat'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {CameraRollIcon, CheckIcon, ChevronUpIcon} from '@/ui/icons'
import {MultilineInput} from '@/ui/inputs'

type MessageFieldProps = {
  draft: string
  isEditing: boolean
  onChangeDraft: (draft: string) => void
  onSend: () => void
  onPickImage: () => void
  ref?: Ref<TextInputInstance>
}

export function MessageField({
  draft,
  isEditing,
  onChangeDraft,
  onSend,
  onPickImage,
  ref,
}: MessageFieldProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const isBlank = draft.trim() === ''
  const SendIcon = isEditing ? CheckIcon : ChevronUpIcon

  return (
    <View style={styles.row}>
      <IconButton
        accessibilityLabel={t('chat.sendImage')}
        Icon={<CameraRollIcon color={colors.primary} />}
        onPress={onPickImage}
      />
      <MultilineInput
        ref={ref}
        maxLength={CHAT_MAX_BODY_LENGTH}
        placeholder={t('chat.messagePlaceholder')}
        value={draft}
        onChangeText={onChangeDraft}
        style={styles.input}
      />
      <IconButton
        // Taking the focus would send the keyboard away.
        focusable={false}
        disabled={isBlank}
        variant={isBlank ? 'secondary' : 'primary'}
        accessibilityLabel={t(isEditing ? 'chat.edit' : 'common.send')}
        Icon={<SendIcon size={22} color={isBlank ? colors.tertiary : colors.inverted} />}
        onPress={onSend}
      />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
  },
  input: {
    ...typography.large,
    flex: 1,
    minHeight: 40,
    maxHeight: 120,
    paddingTop: 10,
    paddingBottom: 10,
    paddingHorizontal: spacing.md,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.elevated,
    color: colors.primary,
  },
}))
