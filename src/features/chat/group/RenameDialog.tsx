import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {Dialog, DialogFooter, DialogTitle} from '@/ui/feedback'
import {FittingInput} from '@/ui/inputs'
import {conversationTitle} from '../conversations/names'
import {renameGroupChat} from '../store/groups'
import {MAX_GROUP_NAME_LENGTH} from './limits'
import {useGroupAction} from './useGroupAction'

type RenameFormProps = {
  conversation: ChatConversation
  myUserId: string | null
  onClose: () => void
}

export function RenameDialog({open, ...form}: RenameFormProps & {open: boolean}) {
  return (
    <Dialog open={open} onOpenChange={form.onClose}>
      <RenameForm {...form} />
    </Dialog>
  )
}

/** Without a name, a group is called by its members. */
function RenameForm({conversation, myUserId, onClose}: RenameFormProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const [name, setName] = useState(conversation.name ?? '')
  const {isBusy, run} = useGroupAction()

  async function save() {
    const isSaved = await run(() => renameGroupChat(conversation.id, name.trim() || null))
    if (isSaved) onClose()
  }

  return (
    <>
      <DialogTitle style={styles.title}>{t('chat.renameTitle')}</DialogTitle>
      <FittingInput
        autoFocus
        value={name}
        onChangeText={setName}
        maxLength={MAX_GROUP_NAME_LENGTH}
        placeholder={conversationTitle({...conversation, name: null}, myUserId, t)}
        accessibilityLabel={t('chat.groupName')}
        style={styles.input}
      />
      <DialogFooter>
        <Button
          text={t('common.cancel')}
          variant="secondary"
          disabled={isBusy}
          style={styles.button}
          onPress={onClose}
        />
        <Button
          text={t('common.save')}
          loading={isBusy}
          style={styles.button}
          onPress={() => void save()}
        />
      </DialogFooter>
    </>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  title: {...typography.largePlus, textAlign: 'center'},
  input: {
    ...typography.large,
    minHeight: 48,
    paddingVertical: 0,
    paddingHorizontal: spacing.md,
    borderRadius: borderRadius.md,
    backgroundColor: colors.elevated,
    color: colors.primary,
  },
  button: {flex: 1},
}))
