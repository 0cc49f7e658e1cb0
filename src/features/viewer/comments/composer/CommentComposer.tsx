import type {RefObject} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, type TextInputInstance, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {COMMENT_MAX_LENGTH} from '@/data/repositories/records/comments'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {createStyles, useTheme} from '@/platform/theme'
import {returnFocus} from '@/platform/touch-and-keys/keepsFocus'
import {Avatar} from '@/ui/avatars'
import {IconButton} from '@/ui/buttons'
import {useToastStore} from '@/ui/feedback'
import {ArrowUpIcon, CloseIcon} from '@/ui/icons'
import {MultilineInput} from '@/ui/inputs'
import {changeDraft, sendDraft} from '../commentActions'
import {commentErrorKey} from '../commentErrorKey'
import {useCommentThread} from '../commentStore'
import {canSend} from '../thread/commentThread'

type CommentComposerProps = {elementId: string; ref: RefObject<TextInputInstance | null>}

export function CommentComposer({elementId, ref}: CommentComposerProps) {
  const {t} = useTranslation()
  const {colors, spacing} = useTheme()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const me = useCurrentUser()
  const {text, replyTo} = useCommentThread(elementId, thread => thread.draft)
  const isReady = useCommentThread(elementId, canSend)
  const answered = replyTo?.author?.username ?? replyTo?.author?.name ?? t('comments.deletedUser')

  async function send() {
    returnFocus(ref.current)
    try {
      await sendDraft(elementId)
    } catch (error) {
      const key = commentErrorKey(error, 'comments.sendFailed')
      useToastStore.getState().showError({text: t(key)})
    }
  }

  return (
    <View style={[styles.area, {paddingBottom: bottom + spacing.xs}]}>
      {replyTo && (
        <View style={styles.banner}>
          <Text numberOfLines={1} style={styles.answered}>
            {t('comments.replyingTo', {name: answered})}
          </Text>
          <IconButton
            size="small"
            accessibilityLabel={t('common.cancel')}
            Icon={<CloseIcon size={14} color={colors.tertiary} />}
            onPress={() => changeDraft(elementId, {replyTo: null})}
          />
        </View>
      )}
      <View style={styles.row}>
        <Avatar size="smallPlus" source={me?.avatar} seed={me?.id} style={styles.avatar} />
        <MultilineInput
          ref={ref}
          // Twice the limit, as an emoji may count double here.
          maxLength={2 * COMMENT_MAX_LENGTH}
          placeholder={
            replyTo ? t('comments.replyPlaceholder', {name: answered}) : t('comments.placeholder')
          }
          value={text}
          onChangeText={next => changeDraft(elementId, {text: next})}
          style={styles.input}
        />
        <IconButton
          // Taking the focus would send the keyboard away.
          focusable={false}
          disabled={!isReady}
          accessibilityLabel={t('comments.send')}
          Icon={<ArrowUpIcon size={18} color={isReady ? colors.inverted : colors.tertiary} />}
          style={[styles.send, isReady && styles.ready]}
          onPress={() => void send()}
        />
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  area: {
    paddingTop: spacing.xs,
    paddingHorizontal: spacing.md,
    borderTopWidth: 0.5,
    borderTopColor: colors.surfaceBorder,
    backgroundColor: colors.sheetBackground,
  },
  banner: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  answered: {...typography.caption, flexShrink: 1, color: colors.tertiary},
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: spacing.xs},
  avatar: {marginBottom: 3},
  input: {
    ...typography.regular,
    flex: 1,
    minHeight: 38,
    maxHeight: 110,
    paddingVertical: 9,
    paddingHorizontal: spacing.md,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.sheetElevated,
    color: colors.primary,
  },
  send: {width: 34, height: 34, marginBottom: 2, backgroundColor: colors.sheetElevated},
  ready: {backgroundColor: colors.primary},
}))
