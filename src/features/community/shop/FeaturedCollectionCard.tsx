import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import type {FeaturedCollection} from '@/data/repositories/records/shop'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {VerifiedBadgeIcon} from '@/ui/icons'
import {AppImage, FADE_IN_NEW, gridThumbnailSource} from '@/ui/images'
import {HERO_CARD_HEIGHT} from './carousel/heroLayout'

const FEATURED_CARD_HEIGHT = 180
export const FEATURED_CARD_MAX_WIDTH = 252

type FeaturedCollectionCardProps = {
  collection: FeaturedCollection
  cardWidth: number
  onPress: () => void
}

/** As high as a seller's card, with its facts below. */
export function FeaturedCollectionCard({
  collection,
  cardWidth,
  onPress,
}: FeaturedCollectionCardProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {title, username, hasVerifiedProfile, elementCount, images} = collection

  return (
    <CustomPressable onPress={onPress}>
      <View style={[styles.card, {width: cardWidth}]}>
        <View style={styles.shadow}>
          <View style={styles.strip}>
            {images.slice(0, 3).map((image, index) => (
              <AppImage
                key={index}
                source={gridThumbnailSource(image)}
                contentFit="cover"
                transition={FADE_IN_NEW}
                style={styles.picture}
              />
            ))}
          </View>
        </View>
        <View style={styles.facts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <View style={styles.owner}>
            <Text numberOfLines={1} style={[styles.faint, styles.username]}>
              @{username}
            </Text>
            {hasVerifiedProfile ? (
              <View style={styles.badge}>
                <VerifiedBadgeIcon color={colors.tertiary} />
              </View>
            ) : null}
            <Text style={styles.faint}>
              · {elementCount} {t('common.elements')}
            </Text>
          </View>
        </View>
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, shadows, spacing, typography}) => ({
  card: {minHeight: FEATURED_CARD_HEIGHT, backgroundColor: colors.background},
  shadow: {borderRadius: borderRadius.md, boxShadow: shadows.default},
  strip: {
    height: HERO_CARD_HEIGHT,
    flexDirection: 'row',
    gap: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.md,
    overflow: 'hidden',
  },
  picture: {flex: 1, backgroundColor: colors.elevated},
  facts: {gap: 2, marginTop: 8, paddingLeft: spacing.xxs},
  title: {...typography.regularPlus, lineHeight: 16, color: colors.primary},
  owner: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
  username: {flexShrink: 1},
  badge: {top: 1.5},
  faint: {...typography.caption, lineHeight: 18, color: colors.tertiary},
}))
