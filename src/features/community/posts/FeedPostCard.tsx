import {memo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {formatTimeAgoShort} from '@/data/repositories/timeAgo'
import {useElementEngagement} from '@/features/viewer'
import {createStyles} from '@/platform/theme'
import type {FeedPost, PostCommunity} from './feedPost'
import {PostActions} from './PostActions'
import {PostAuthorRow} from './PostAuthorRow'
import {PostMedia} from './PostMedia'

export type FeedPostCardProps = {
  post: FeedPost
  onOpen: (element: ElementTileItem) => void
  onComments: (element: ElementTileItem) => void
  onSave: (element: ElementTileItem) => void
  onAuthorPress: (userId: string) => void
  onCommunityPress: (community: PostCommunity) => void
  /** Only for the owner of the post's community. */
  onMore: (post: FeedPost) => void
  /** On the community's own page. */
  hideCommunity?: boolean
}

export const FeedPostCard = memo(function FeedPostCard({
  post,
  onOpen,
  onComments,
  onSave,
  onAuthorPress,
  onCommunityPress,
  onMore,
  hideCommunity = false,
}: FeedPostCardProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {elements, title, body, createdAt} = post
  const [page, setPage] = useState(post.initialIndex)
  const element = elements[page] ?? post.element
  const {commentCount = 0, saveCount = 0} = useElementEngagement(element.id) ?? {}

  return (
    <View style={styles.card}>
      <PostAuthorRow
        post={post}
        onAuthorPress={onAuthorPress}
        onCommunityPress={hideCommunity ? undefined : onCommunityPress}
        onMore={onMore}
      />
      <PostMedia post={post} page={page} onPageChange={setPage} onOpen={onOpen} />
      <PostActions
        element={element}
        page={page}
        pageCount={elements.length}
        commentCount={commentCount}
        saveCount={saveCount}
        onComments={onComments}
        onSave={onSave}
      />
      <View style={styles.texts}>
        {title || body ? <PostText title={title} body={body} /> : null}
        {commentCount > 0 ? (
          <Text role="link" style={styles.faint} onPress={() => onComments(element)}>
            {t('community.card.viewComments', {count: commentCount})}
          </Text>
        ) : null}
        {createdAt ? <Text style={styles.faint}>{formatTimeAgoShort(createdAt)}</Text> : null}
      </View>
    </View>
  )
})

/** The body unfolds with a tap. */
function PostText({title, body}: Pick<FeedPost, 'title' | 'body'>) {
  const styles = useStyles()
  const [isUnfolded, setUnfolded] = useState(false)
  const canUnfold = Boolean(body) && !isUnfolded
  return (
    <Pressable
      tabIndex={canUnfold ? 0 : -1}
      onPress={canUnfold ? () => setUnfolded(true) : undefined}
    >
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {body ? (
        <Text numberOfLines={isUnfolded ? undefined : 2} style={styles.body}>
          {body}
        </Text>
      ) : null}
    </Pressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  card: {paddingBottom: spacing.md},
  texts: {gap: spacing.xxs, paddingHorizontal: spacing.sm},
  title: {...typography.regularPlus, color: colors.primary},
  body: {...typography.regular, lineHeight: 20, color: colors.primary},
  faint: {...typography.caption, color: colors.tertiary},
}))
