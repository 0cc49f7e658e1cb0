import {repositories} from '@/data/repositories/repositories'
import {changeConversations, forThisUser, nextMoment, useChatStore} from './chatStore'
import {fetchConversation, keepConversations} from './keeping'
import {conversationsWithUnsent} from './unsent'

/** Reloads the newest conversations. Never rejects. */
export async function refreshConversations() {
  const moment = nextMoment()
  await forThisUser(repositories.chat.getConversations(), {
    onAnswer({items, nextCursor}) {
      const {threads, newestListed, conversationsCursor} = useChatStore.getState()
      const oldest = nextCursor ? (items.at(-1)?.lastActivityAt ?? '') : ''
      // Only if the page reaches down to what was the newest are those below it still complete.
      const isJoined = newestListed !== null && oldest <= newestListed
      const listed = new Set(items.map(({id}) => id))

      keepConversations(items, moment)
      if (!isJoined) {
        // They come again with their pages. One with a thread may be on screen.
        changeConversations(known =>
          known.filter(
            ({id, lastActivityAt}) => lastActivityAt >= oldest || threads[id] !== undefined,
          ),
        )
      }
      useChatStore.setState({
        conversationsLoaded: true,
        conversationsError: false,
        conversationsCursor: isJoined ? conversationsCursor : nextCursor,
        newestListed: items[0]?.lastActivityAt ?? '',
        ...(!isJoined && {listedSince: moment}),
      })

      // Those should be on the page. Left, removed, or without a message yet: the service knows.
      const {conversations} = useChatStore.getState()
      const recent = conversations.filter(({lastActivityAt}) => lastActivityAt >= oldest)
      const expected = new Set([...recent.map(({id}) => id), ...conversationsWithUnsent()])
      for (const id of expected) if (!listed.has(id)) void fetchConversation(id)
    },
    onFailure: () => useChatStore.setState({conversationsLoaded: true, conversationsError: true}),
  }).catch(ignore)
}

export async function loadMoreConversations() {
  const {conversationsCursor: cursor, listedSince} = useChatStore.getState()
  if (!cursor) return
  const moment = nextMoment()
  const isSameList = () => useChatStore.getState().listedSince === listedSince

  useChatStore.setState({conversationsCursor: null})
  await forThisUser(repositories.chat.getConversations(cursor), {
    onAnswer({items, nextCursor}) {
      // The page of another list would leave a hole in this one.
      if (!isSameList()) return
      keepConversations(items, moment)
      useChatStore.setState({conversationsCursor: nextCursor})
    },
    onFailure() {
      if (isSameList()) useChatStore.setState({conversationsCursor: cursor})
    },
  }).catch(ignore)
}

function ignore() {}
