import {useEffect, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {FlatList, Text} from 'react-native'
import type {ChatConversation, ChatMessage} from '@/data/repositories/records/chat'
import {includesInAnyCase} from '@/platform/letterCase'
import {createStyles, useTheme} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {CustomPressable} from '@/ui/buttons'
import {EmptyText} from '@/ui/chrome'
import {useToastStore} from '@/ui/feedback'
import {SearchInput} from '@/ui/inputs'
import {SheetFrame, SheetScrollArea, useOpeningState} from '@/ui/sheets'
import {ChatAvatar} from '../../conversations/ChatAvatar'
import {conversationTitle} from '../../conversations/names'
import {useChatStore} from '../../store/chatStore'
import {loadMoreConversations} from '../../store/conversationPages'
import {forwardMessage} from '../../store/forwarding'
import {useChatErrorToast} from '../../useChatErrorToast'

type ChatForwardSheetProps = {
  /** The sheet is there for as long as there is one. */
  message: ChatMessage | null
  myUserId: string | undefined
  onClose: () => void
}

/** Asks into which conversation a message is to go as well. */
export function ChatForwardSheet({message, myUserId, onClose}: ChatForwardSheetProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const list = useRef<FlatList<ChatConversation>>(null)
  const conversations = useChatStore(chat => chat.conversations)
  const [search, setSearch] = useOpeningState(message !== null, () => '')
  const {isBusy, forward} = useForwarding(message, onClose)

  const wanted = search.trim()
  const found = conversations.filter(conversation =>
    includesInAnyCase(conversationTitle(conversation, myUserId, t), wanted),
  )
  // Those that match may be further down than anybody has scrolled. Ten fill the sheet.
  const looksFurther = message !== null && wanted !== '' && found.length < 10
  useEffect(() => {
    if (looksFurther) void loadMoreConversations()
  }, [looksFurther, wanted, conversations])

  return (
    <SheetFrame
      visible={message !== null}
      onClose={onClose}
      label={t('chat.forwardTitle')}
      scrollableRef={list}
    >
      <Text role="heading" style={styles.title}>
        {t('chat.forwardTitle')}
      </Text>
      <SearchInput value={search} onChangeText={setSearch} style={styles.search} />
      <SheetScrollArea>
        <FlatList
          ref={list}
          data={found}
          extraData={isBusy}
          keyExtractor={({id}) => id}
          renderItem={({item}) => (
            <CustomPressable disabled={isBusy} onPress={() => forward(item.id)} style={styles.row}>
              <ChatAvatar conversation={item} myUserId={myUserId} ground={colors.sheetBackground} />
              <Text numberOfLines={1} style={styles.name}>
                {conversationTitle(item, myUserId, t)}
              </Text>
            </CustomPressable>
          )}
          ListEmptyComponent={<EmptyText text={t('chat.noSearchResults')} />}
          onEndReached={() => void loadMoreConversations()}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.list}
        />
      </SheetScrollArea>
    </SheetFrame>
  )
}

/** One at a time; after a failure, the user may choose again. */
function useForwarding(message: ChatMessage | null, onDone: () => void) {
  const {t} = useTranslation()
  const showError = useChatErrorToast()
  const {isBusy, run} = useOneAtATime()

  async function forward(conversationId: string) {
    if (!message) return
    try {
      await forwardMessage(message, conversationId)
      useToastStore.getState().showSuccess({text: t('chat.forwardDone')})
      onDone()
    } catch (error) {
      showError(error, 'chat.forwardFailed', {CHAT_BLOCKED: 'chat.errorBlocked'})
    }
  }
  return {isBusy, forward: (conversationId: string) => run(() => forward(conversationId))}
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  title: {...typography.largePlus, textAlign: 'center', color: colors.primary},
  search: {marginVertical: spacing.sm, marginHorizontal: spacing.md},
  list: {maxHeight: 420},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  name: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
}))
