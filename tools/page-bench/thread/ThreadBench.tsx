import {useState} from 'react'
import {View} from 'react-native'
import {KeyboardProvider} from 'react-native-keyboard-controller'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {changeThread} from '@/features/chat/store/chatStore'
import {withNewestPage} from '@/features/chat/store/thread'
import {Composer} from '@/features/chat/thread/composer/Composer'
import {MessageList} from '@/features/chat/thread/MessageList'
import {makeMessages} from './messages'
import {PlainList} from './PlainList'

const presses = {
  onLongPress: ignore,
  onFailedPress: ignore,
  onAvatarPress: ignore,
  onImagePress: ignore,
  onReplyPress: ignore,
  onReactionPress: ignore,
}

/** `plain` is the list of React Native. */
export function Bench({shown}: {shown: string | null}) {
  const [conversationId] = useState(openThread)
  return (
    <SafeAreaProvider>
      <KeyboardProvider>
        <View style={{height: '100%'}}>
          <View style={{flex: 1}}>
            {shown === 'plain' ? (
              <PlainList conversationId={conversationId} />
            ) : (
              <MessageList
                conversationId={conversationId}
                conversation={undefined}
                nameOf={String}
                highlightedId={undefined}
                presses={presses}
                onRetry={ignore}
              />
            )}
          </View>
          <Composer conversationId={conversationId} conversation={undefined} nameOf={String} />
        </View>
      </KeyboardProvider>
    </SafeAreaProvider>
  )
}

function openThread() {
  const user = {id: 'me', username: 'me', fullName: 'Me', avatar: null, hasVerifiedProfile: false}
  useSessionStore.setState({status: 'signedIn', user})
  const page = {items: makeMessages(10_000), nextCursor: null}
  changeThread('thread', thread => withNewestPage(thread, page, 1))
  return 'thread'
}

function ignore() {}
