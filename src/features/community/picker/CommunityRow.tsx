import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import type {PinnedCommunity} from '@/data/repositories/pinned-communities/catalog'
import {createStyles, useTheme} from '@/platform/theme'
import {AvatarStack} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {CommunityCover} from '../CommunityCover'

type CommunityRowProps = {community: PinnedCommunity; onPress: () => void}

export function CommunityRow({community, onPress}: CommunityRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {name, coverUrl, memberCount, owner} = community

  return (
    <CustomPressable accessibilityLabel={name} onPress={onPress} style={styles.row}>
      <View style={styles.cover}>
        <CommunityCover url={coverUrl} />
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {memberCount === undefined ? null : (
          <Text style={styles.members}>{t('community.members', {count: memberCount})}</Text>
        )}
        {owner ? (
          <AvatarStack
            avatars={[{avatar: imageFromUrl(owner.avatarUrl), seed: owner.id}]}
            max={5}
            frameColor={colors.sheetBackground}
          />
        ) : null}
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  cover: {
    width: 72,
    height: 72,
    overflow: 'hidden',
    borderRadius: borderRadius.md,
    backgroundColor: colors.elevated,
  },
  facts: {flex: 1, gap: spacing.xxs},
  name: {...typography.regularPlus, color: colors.primary},
  members: {...typography.caption, color: colors.tertiary},
}))
