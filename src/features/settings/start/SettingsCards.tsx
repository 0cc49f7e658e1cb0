import {type ReactNode, useMemo} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {isImage} from '@/data/repositories/records/images'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useAllElements} from '@/features/profile'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {createStyles} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {AppImage, gridThumbnailSource} from '@/ui/images'
import {useLargeText} from '@/ui/layout'

/** The two things that people come here for most: who they are, and what they have. */
export function SettingsCards() {
  const styles = useStyles()
  const isStacked = useLargeText()
  return (
    <View style={[styles.cards, isStacked && styles.stacked]}>
      <ProfileCard />
      <AllElementsCard />
    </View>
  )
}

function ProfileCard() {
  const {t} = useTranslation()
  const user = useCurrentUser()
  return (
    <Card
      picture={<Avatar size="small" source={user?.avatar} seed={user?.id} />}
      title={user?.username ?? ''}
      subtitle={t('settings.editProfile')}
      label={t('settings.editProfile')}
      onPress={() => navigate(Routes.EDIT_PROFILE)}
    />
  )
}

function AllElementsCard() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {elements, totalCount, hasResolvedFirstPage} = useAllElements()
  const pictures = useMemo(
    () => elements.filter(({image}) => isImage(image)).slice(0, 4),
    [elements],
  )

  return (
    <Card
      picture={
        <View style={styles.mosaic}>
          {pictures.map(({id, image}) => (
            <AppImage
              key={id}
              source={gridThumbnailSource(image)}
              contentFit="cover"
              style={styles.stone}
            />
          ))}
        </View>
      }
      title={t('settings.allElements')}
      subtitle={
        hasResolvedFirstPage
          ? t('settings.allElementsDescription', {formattedCount: totalCount ?? elements.length})
          : ' '
      }
      label={t('settings.allElements')}
      onPress={() => navigate(Routes.ALL_ELEMENTS)}
    />
  )
}

type CardProps = {
  picture: ReactNode
  title: string
  subtitle: string
  label: string
  onPress: () => void
}

function Card({picture, title, subtitle, label, onPress}: CardProps) {
  const styles = useStyles()
  const isStacked = useLargeText()
  return (
    <CustomPressable
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.card, !isStacked && styles.equalShare]}
    >
      {picture}
      <View>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  cards: {flexDirection: 'row', gap: spacing.sm},
  stacked: {flexDirection: 'column'},
  equalShare: {flex: 1},
  card: {
    minWidth: 0,
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.sheetBackground,
  },
  title: {...typography.regularPlus, color: colors.primary},
  subtitle: {...typography.regular, color: colors.tertiary},
  mosaic: {
    width: 40,
    height: 40,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: 4,
    overflow: 'hidden',
  },
  stone: {width: 20, height: 20},
}))
