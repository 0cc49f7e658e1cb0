import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {MoreIcon} from '@/ui/icons'
import {useLargeText} from '@/ui/layout'
import {communityUserName} from '../communityUserName'
import type {FeedPost, PostCommunity} from './feedPost'

type PostAuthorRowProps = {
  post: FeedPost
  onAuthorPress: (userId: string) => void
  /** Without it, the community is not named. */
  onCommunityPress?: (community: PostCommunity) => void
  onMore: (post: FeedPost) => void
}

export function PostAuthorRow({post, onAuthorPress, onCommunityPress, onMore}: PostAuthorRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const isLarge = useLargeText()
  const {author, community, key} = post
  const name = author ? communityUserName(author) : ''

  return (
    <View style={styles.row}>
      <View style={[styles.names, isLarge && styles.belowEachOther]}>
        <CustomPressable
          accessibilityLabel={name}
          disabled={!author}
          onPress={() => author && onAuthorPress(author.id)}
          style={styles.author}
        >
          <Avatar
            size="smallPlus"
            source={imageFromUrl(author?.avatarUrl)}
            seed={author?.id ?? key}
          />
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </CustomPressable>
        {community && onCommunityPress ? (
          <CustomPressable
            role="link"
            accessibilityLabel={community.name}
            hitSlop={6}
            onPress={() => onCommunityPress(community)}
            style={styles.community}
          >
            <Text numberOfLines={1} style={styles.communityName}>
              {isLarge ? community.name : `· ${community.name}`}
            </Text>
          </CustomPressable>
        ) : null}
      </View>
      {community?.viewerIsOwner ? (
        <CustomPressable
          accessibilityLabel={t('a11y.more')}
          hitSlop={10}
          onPress={() => onMore(post)}
        >
          <MoreIcon size={20} color={colors.primary} />
        </CustomPressable>
      ) : null}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
  },
  names: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
  // Both would be cut beside each other.
  belowEachOther: {flexDirection: 'column', alignItems: 'flex-start'},
  author: {
    flexShrink: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
  },
  name: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  // Gives way before the author does, down to a few letters.
  community: {flexShrink: 1000, minWidth: 72, maxWidth: '100%'},
  communityName: {...typography.regular, color: colors.tertiary},
}))
