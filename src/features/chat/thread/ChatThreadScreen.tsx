import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {chatPeer} from '@/data/repositories/records/chat'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {ScreenHeader} from '@/ui/chrome'
import {MoreIcon} from '@/ui/icons'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {conversationTitle} from '../conversations/names'
import {setActiveConversation, useChatStore} from '../store/chatStore'
import {ChatThread} from './ChatThread'
import {PeerMenu} from './menus/PeerMenu'
import {useLastConversation} from './useLastConversation'

export function ChatThreadScreen({route: {params}, navigation}: ScreenProps<'ChatThread'>) {
  const {conversationId} = params
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const openPage = useOpenPage()
  const {conversation, isGone} = useLastConversation(conversationId)
  const myUserId = useCurrentUser()?.id
  const peer = conversation && chatPeer(conversation, myUserId)
  // The settings of a group that the user has left would only lead out of here.
  const hasMore = peer !== undefined || (conversation?.kind === 'group' && !isGone)
  const [isMenuOpen, setMenuOpen] = useState(false)
  useHideDynamicBar()
  useActiveConversation(conversationId)

  const openProfile = (userId: string) => openPage('Profile', {userId})
  function openMore() {
    if (peer) setMenuOpen(true)
    else openPage('ChatGroupSettings', {conversationId})
  }

  return (
    <View style={styles.screen}>
      {/* Floats above the thread, whose top goes under it while the keyboard is there. */}
      <ScreenHeader
        title={conversation && conversationTitle(conversation, myUserId, t)}
        onBack={() => navigation.goBack()}
        containerStyle={styles.header}
        actions={
          hasMore ? (
            <IconButton
              accessibilityLabel={t('a11y.more')}
              Icon={<MoreIcon color={colors.primary} />}
              onPress={openMore}
            />
          ) : undefined
        }
      />
      <View style={[styles.thread, {paddingTop: top + HEADER_CONTENT_HEIGHT}]}>
        <ChatThread {...params} onOpenProfile={openProfile} />
      </View>
      {peer && (
        <PeerMenu
          peer={peer}
          visible={isMenuOpen}
          onClose={() => setMenuOpen(false)}
          onOpenProfile={openProfile}
          onBlocked={() => leavePage(navigation)}
        />
      )}
    </View>
  )
}

/** Messages count as read while their conversation is on screen. */
function useActiveConversation(conversationId: string) {
  useFocusEffect(
    useCallback(() => {
      setActiveConversation(conversationId)
      return () => {
        // The next page may have taken over already.
        if (useChatStore.getState().activeConversationId === conversationId) {
          setActiveConversation(null)
        }
      }
    }, [conversationId]),
  )
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  thread: {flex: 1},
  header: {position: 'absolute', top: 0, left: 0, right: 0},
}))
