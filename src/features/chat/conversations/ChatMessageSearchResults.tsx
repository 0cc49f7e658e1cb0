import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ChatSearchHit} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {LoadErrorState} from '@/ui/chrome'
import {useLargeText} from '@/ui/layout'
import {useTypedSearch} from '@/ui/lists'
import {ConversationEntry} from './ConversationEntry'
import {excerptOf} from './search'

type ChatMessageSearchResultsProps = {
  query: string
  myUserId: string | null
  onOpen: (conversationId: string, messageId: string) => void
}

async function findMessages(term: string): Promise<{items: readonly ChatSearchHit[]}> {
  return term ? repositories.chat.searchMessages(term) : {items: []}
}

/** Messages with the text, whoever wrote them. */
export function ChatMessageSearchResults({query, myUserId, onOpen}: ChatMessageSearchResultsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {found, isSearching, hasFailed, retry, renew} = useTypedSearch(query, findMessages)
  const hits = found?.items ?? []
  // What was found may have been edited or unsent in its conversation.
  useRunOnReturn(renew)

  if (!query.trim()) return null
  return (
    <View>
      <Text role="heading" style={styles.heading}>
        {t('chat.searchMessages')}
      </Text>
      {hits.map(hit => (
        <HitRow key={hit.message.id} hit={hit} query={query} myUserId={myUserId} onOpen={onOpen} />
      ))}
      {hits.length > 0 ? null : isSearching ? (
        <LogoSpinner style={styles.spinner} />
      ) : hasFailed ? (
        <LoadErrorState onRetry={retry} />
      ) : (
        <Text style={styles.nothing}>{t('chat.noMessageResults')}</Text>
      )}
    </View>
  )
}

function HitRow({
  hit: {message, conversation},
  query,
  myUserId,
  onOpen,
}: ChatMessageSearchResultsProps & {hit: ChatSearchHit}) {
  const styles = useStyles()
  const lines = useLargeText() ? 2 : 1
  const {before, hit, after} = excerptOf(message.body, query)
  return (
    <ConversationEntry
      conversation={conversation}
      myUserId={myUserId}
      time={message.createdAt}
      onPress={() => onOpen(conversation.id, message.id)}
    >
      <Text numberOfLines={lines} style={styles.excerpt}>
        {before}
        <Text style={styles.hit}>{hit}</Text>
        {after}
      </Text>
    </ConversationEntry>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  heading: {
    ...typography.regularPlus,
    paddingTop: spacing.md,
    paddingBottom: spacing.xs,
    paddingHorizontal: spacing.md,
    color: colors.primary,
  },
  spinner: {alignSelf: 'center', margin: spacing.md},
  nothing: {...typography.regular, padding: spacing.md, color: colors.tertiary},
  excerpt: {...typography.regular, color: colors.tertiary},
  hit: {fontWeight: '600', color: colors.primary},
}))
