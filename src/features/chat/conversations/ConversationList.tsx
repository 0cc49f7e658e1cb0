import type {FlashListRef} from '@shopify/flash-list'
import {type ReactElement, useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {useTabListReselect} from '@/platform/tab-bar/useTabListReselect'
import {createStyles, useTheme} from '@/platform/theme'
import {getBarReservedSpace} from '@/ui/layout'
import {ReanimatedFlashList} from '@/ui/lists'
import {CustomRefreshControl} from '@/ui/refresh'
import {useChatStore} from '../store/chatStore'
import {loadMoreConversations, refreshConversations} from '../store/conversationPages'
import {begunConversations} from '../store/conversations'
import {typingUserIds} from '../store/typing'
import {CHAT_AVATAR_SIZE} from './ChatAvatar'
import {ConversationRow} from './ConversationRow'
import {findConversations} from './search'

type ConversationListProps = {
  /** Only those that match are shown. */
  query: string
  myUserId: string | null
  /** Of the header that floats over the list. */
  headerHeight: number
  onOpen: (conversationId: string) => void
  /** The conversations refresh themselves. */
  onRefresh: () => void
  footer: ReactElement
}

export function ConversationList({
  query,
  myUserId,
  headerHeight,
  onOpen,
  onRefresh,
  footer,
}: ConversationListProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const conversations = useChatStore(chat => chat.conversations)
  const threads = useChatStore(chat => chat.threads)
  const typing = useChatStore(chat => chat.typing)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const shown = useMemo(() => {
    const begun = begunConversations(conversations, threads)
    return findConversations(begun, query, myUserId, t)
  }, [conversations, threads, query, myUserId, t])

  async function refresh() {
    setIsRefreshing(true)
    onRefresh()
    await refreshConversations()
    setIsRefreshing(false)
  }
  const {listRef, scrollY} = useTabListReselect<FlashListRef<ChatConversation>>({
    pagerActive: true,
    refresh,
  })

  /** Between two people it is clear who types. */
  function typingNameIn({id, kind, participants}: ChatConversation): string | null {
    const [userId] = typingUserIds({typing}, id)
    if (userId === undefined) return null
    const user = participants.find(participant => participant.userId === userId)?.user
    return kind === 'direct' ? '' : user?.name || user?.username || ''
  }

  return (
    <CustomRefreshControl
      isRefreshing={isRefreshing}
      onRefresh={refresh}
      scrollY={scrollY}
      indicatorTopInset={headerHeight}
    >
      {scrolling => (
        <ReanimatedFlashList
          {...scrolling}
          ref={listRef}
          data={shown}
          extraData={typing}
          keyExtractor={({id}) => id}
          renderItem={({item}) => (
            <ConversationRow
              conversation={item}
              myUserId={myUserId}
              typingName={typingNameIn(item)}
              onPress={onOpen}
            />
          )}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={
            query.trim() ? <Text style={styles.nothing}>{t('chat.noSearchResults')}</Text> : null
          }
          ListFooterComponent={footer}
          onEndReached={() => void loadMoreConversations()}
          onEndReachedThreshold={0.5}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={{
            paddingTop: headerHeight,
            paddingBottom: Math.max(bottom + spacing.xxxl, getBarReservedSpace(bottom)),
          }}
        />
      )}
    </CustomRefreshControl>
  )
}

function Separator() {
  const styles = useStyles()
  return <View style={styles.separator} />
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  separator: {
    height: StyleSheet.hairlineWidth,
    marginLeft: spacing.md + CHAT_AVATAR_SIZE + spacing.sm,
    backgroundColor: colors.surfaceBorder,
  },
  nothing: {...typography.regular, padding: spacing.md, color: colors.tertiary},
}))
