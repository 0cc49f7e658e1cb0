import {useCallback} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ChatSearchHit} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {useAnswer} from '@/platform/connection/useAnswer'
import {createStyles} from '@/platform/theme'
import {useLastPresent} from '@/platform/useLastPresent'
import {LogoSpinner} from '@/ui/buttons'
import {LoadErrorState} from '@/ui/chrome'
import {useLargeText} from '@/ui/layout'
import {useDebounce} from '@/ui/lists'
import {ConversationEntry} from './ConversationEntry'
import {excerptOf} from './search'

type MessageSearchResultsProps = {
  query: string
  myUserId: string | null
  onOpen: (conversationId: string, messageId: string) => void
}

/** Messages with the text, whoever wrote them. */
export function MessageSearchResults({query, myUserId, onOpen}: MessageSearchResultsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {hits, status, retry} = useMessageSearch(query)

  return (
    <View>
      <Text role="heading" style={styles.heading}>
        {t('chat.searchMessages')}
      </Text>
      {hits.map(hit => (
        <HitRow key={hit.message.id} hit={hit} query={query} myUserId={myUserId} onOpen={onOpen} />
      ))}
      {hits.length > 0 ? null : status === 'searching' ? (
        <LogoSpinner style={styles.spinner} />
      ) : status === 'failed' ? (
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
}: MessageSearchResultsProps & {hit: ChatSearchHit}) {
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

function useMessageSearch(query: string) {
  const {debouncedValue: term} = useDebounce(query.trim())
  const ask = useCallback(() => repositories.chat.searchMessages(term), [term])
  const {answer, hasFailed, retry} = useAnswer(ask)
  const isSearching = term !== query.trim() || (!answer && !hasFailed)
  // Those before stay until others come.
  const found = useLastPresent(answer)

  return {
    hits: (!hasFailed && found?.items) || [],
    status: isSearching ? 'searching' : hasFailed ? 'failed' : 'done',
    retry,
  } as const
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
