import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {ScreenProps} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {ArrivingView, FullScreenEmptyState, LoadErrorState, TabTitleHeader} from '@/ui/chrome'
import {PlusIcon} from '@/ui/icons'
import {SEARCH_BAR_HEIGHT, SearchInput} from '@/ui/inputs'
import {getBarReservedSpace, HEADER_CONTENT_HEIGHT, HEADER_ICON_SIZE} from '@/ui/layout'
import {ActivityIconButton} from '../activity/ActivityIconButton'
import {loadActivityUnread} from '../activity/activityUnread'
import {useChatStore} from '../store/chatStore'
import {refreshConversations} from '../store/conversationPages'
import {begunConversations} from '../store/conversations'
import {ChatMessageSearchResults} from './ChatMessageSearchResults'
import {ChatSuggestedUsers} from './ChatSuggestedUsers'
import {ConversationList} from './ConversationList'

/** The conversations of the user, kept live by the chat's store. */
export function ChatScreen({navigation}: ScreenProps<'ChatRoot'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, spacing} = useTheme()
  const {top, bottom} = useSafeAreaInsets()
  const myUserId = useCurrentUser()?.id ?? null
  // A first guess, without which the conversations would move down from under a quick finger.
  const [headerHeight, setHeaderHeight] = useState(
    top + HEADER_CONTENT_HEIGHT + SEARCH_BAR_HEIGHT + spacing.xs,
  )
  const [query, setQuery] = useState('')
  const [refreshKey, setRefreshKey] = useState(0)
  const isEmpty = useChatStore(
    ({conversationsLoaded, conversations, threads}) =>
      conversationsLoaded && begunConversations(conversations, threads).length === 0,
  )
  const hasFailed = useChatStore(chat => chat.conversationsError)
  const openPage = useOpenPage()

  useEffect(() => {
    void refreshConversations()
    void loadActivityUnread()
  }, [])

  const writeNew = () => openPage('ChatNew')
  const suggestions = (
    <ChatSuggestedUsers
      refreshKey={refreshKey}
      onOpenUser={userId => openPage(Routes.PROFILE, {userId})}
      onSeeAll={() => navigation.navigate(Routes.ACTIVITY, {initialTab: 'suggestions'})}
    />
  )

  return (
    <View style={styles.screen}>
      <TabTitleHeader
        title="CHAT"
        topInset={top}
        onLayout={setHeaderHeight}
        startAccessory={
          // Where the way back from a conversation was a moment ago.
          <ArrivingView>
            <IconButton
              accessibilityLabel={t('chat.newMessage')}
              Icon={<PlusIcon size={HEADER_ICON_SIZE} color={colors.primary} />}
              onPress={writeNew}
            />
          </ArrivingView>
        }
        endAccessory={<ActivityIconButton onPress={() => navigation.navigate(Routes.ACTIVITY)} />}
      >
        {isEmpty ? null : (
          <SearchInput value={query} onChangeText={setQuery} style={styles.search} />
        )}
      </TabTitleHeader>
      {isEmpty ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.empty,
            {paddingTop: headerHeight, paddingBottom: getBarReservedSpace(bottom)},
          ]}
        >
          {hasFailed ? (
            <LoadErrorState onRetry={() => void refreshConversations()} />
          ) : (
            <FullScreenEmptyState
              title={t('chat.emptyTitle')}
              description={t('chat.emptyDescription')}
              buttonLabel={t('chat.newMessage')}
              onPress={writeNew}
            />
          )}
          {suggestions}
        </ScrollView>
      ) : (
        <ConversationList
          query={query}
          myUserId={myUserId}
          headerHeight={headerHeight}
          onOpen={conversationId => openPage('ChatThread', {conversationId})}
          onRefresh={() => setRefreshKey(refreshKey + 1)}
          footer={
            <>
              {/* Also before the first letter, which would be looked for at once otherwise. */}
              <ChatMessageSearchResults
                query={query}
                myUserId={myUserId}
                onOpen={(conversationId, messageId) =>
                  openPage('ChatThread', {conversationId, messageId})
                }
              />
              {query.trim() ? null : suggestions}
            </>
          }
        />
      )}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  search: {height: SEARCH_BAR_HEIGHT, marginHorizontal: spacing.md, marginBottom: spacing.xs},
  empty: {flexGrow: 1},
}))
