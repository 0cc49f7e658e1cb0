import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {ScreenProps} from '@/platform/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {ScreenHeader} from '@/ui/chrome'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {conversationTitle} from '../conversations/names'
import {useConversation} from '../store/useConversation'
import {ChatThread} from './ChatThread'

export function ChatThreadScreen({route: {params}, navigation}: ScreenProps<'ChatThread'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  useHideDynamicBar()

  return (
    <View style={styles.screen}>
      <View style={[styles.thread, {paddingTop: top + HEADER_CONTENT_HEIGHT}]}>
        <ChatThread {...params} />
      </View>
      {/* Above the thread, whose top goes under it while the keyboard is there. */}
      <ScreenHeader
        title={useTitle(params.conversationId)}
        backLabel={t('common.back')}
        onBack={() => navigation.goBack()}
        containerStyle={styles.header}
      />
    </View>
  )
}

function useTitle(conversationId: string) {
  const {t} = useTranslation()
  const conversation = useConversation(conversationId)
  const myUserId = useCurrentUser()?.id
  return conversation && conversationTitle(conversation, myUserId, t)
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  thread: {flex: 1},
  header: {position: 'absolute', top: 0, left: 0, right: 0},
}))
