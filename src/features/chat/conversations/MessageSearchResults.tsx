import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ChatSearchHit} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {formatTimeAgoShort} from '@/data/repositories/timeAgo'
import {createStyles} from '@/platform/theme'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {LoadErrorState} from '@/ui/chrome'
import {useDebounce} from '@/ui/lists'
import {ChatAvatar} from './ChatAvatar'
import {conversationTitle} from './names'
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
  const {t} = useTranslation()
  const styles = useStyles()
  const {before, hit, after} = excerptOf(message.body, query)
  return (
    <CustomPressable
      role="button"
      onPress={() => onOpen(conversation.id, message.id)}
      style={styles.row}
    >
      <ChatAvatar conversation={conversation} myUserId={myUserId} />
      <View style={styles.lines}>
        <View style={styles.titleLine}>
          <Text numberOfLines={1} style={styles.title}>
            {conversationTitle(conversation, myUserId, t)}
          </Text>
          <Text style={styles.time}>{formatTimeAgoShort(message.createdAt)}</Text>
        </View>
        <Text numberOfLines={1} style={styles.excerpt}>
          {before}
          <Text style={styles.hit}>{hit}</Text>
          {after}
        </Text>
      </View>
    </CustomPressable>
  )
}

type Search = {term: string; hits: readonly ChatSearchHit[]; hasFailed: boolean}

function useMessageSearch(query: string) {
  const {debouncedValue: term} = useDebounce(query.trim())
  const [search, setSearch] = useState<Search>({term: '', hits: [], hasFailed: false})
  const [attempt, setAttempt] = useState(0)

  useEffect(() => {
    if (!term) return
    let isWanted = true
    repositories.chat.searchMessages(term).then(
      ({items}) => isWanted && setSearch({term, hits: items, hasFailed: false}),
      () => isWanted && setSearch({term, hits: [], hasFailed: true}),
    )
    return () => {
      isWanted = false
    }
  }, [term, attempt])

  const isSearching = search.term !== query.trim()
  return {
    hits: search.hits,
    status: isSearching ? 'searching' : search.hasFailed ? 'failed' : 'done',
    retry() {
      setSearch({term: '', hits: [], hasFailed: false})
      setAttempt(attempt + 1)
    },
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  lines: {flex: 1, minWidth: 0, gap: spacing.xxs},
  titleLine: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  title: {...typography.regular, flex: 1, color: colors.primary},
  time: {...typography.caption, color: colors.tertiary},
  excerpt: {...typography.regular, color: colors.tertiary},
  hit: {fontWeight: '600', color: colors.primary},
}))
