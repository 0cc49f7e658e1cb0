import {useTranslation} from 'react-i18next'
import {ScrollView, StyleSheet, Text, useWindowDimensions} from 'react-native'
import type {PinnedCommunity} from '@/data/repositories/pinned-communities/catalog'
import {navigate} from '@/platform/pages/navigation'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {PlusIcon} from '@/ui/icons'
import {openCommunityPicker} from '@/ui/opening'
import {
  COMMUNITY_CARD_ROW_INSET,
  communityCardHeight,
  communityCardWidth,
  CREATE_CARD_WIDTH,
} from './cardSizes'
import {CommunityCard} from './CommunityCard'

/** The user's communities, between the ways to found one and to find more. */
export function JoinedCommunitiesRow({communities}: {communities: readonly PinnedCommunity[]}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const cardWidth = communityCardWidth(useWindowDimensions().width)
  const minHeight = communityCardHeight(cardWidth)

  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.cards}
    >
      <CustomPressable
        accessibilityLabel={t('community.picker.create')}
        onPress={() => navigate('CommunityEdit')}
        style={[styles.outlined, {minHeight, width: CREATE_CARD_WIDTH}]}
      >
        <PlusIcon size={18} color={colors.primary} />
      </CustomPressable>
      {communities.map(community => (
        <CommunityCard
          key={community.id}
          community={community}
          width={cardWidth}
          onPress={() =>
            navigate('CommunityDetail', {communityId: community.id, name: community.name})
          }
        />
      ))}
      <CustomPressable
        onPress={openCommunityPicker}
        style={[styles.outlined, styles.more, {minHeight}]}
      >
        <Text style={styles.caption}>{t('community.picker.others')}</Text>
      </CustomPressable>
    </ScrollView>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {flexGrow: 0},
  cards: {gap: COMMUNITY_CARD_ROW_INSET, padding: COMMUNITY_CARD_ROW_INSET},
  outlined: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.md,
  },
  more: {paddingHorizontal: spacing.md},
  caption: {...typography.caption, color: colors.primary},
}))
