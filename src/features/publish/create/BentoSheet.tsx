import type {ComponentType} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ALargeIcon, CameraRollIcon, type IconProps, LinkIcon, PlusIcon} from '@/ui/icons'
import {SheetFrame} from '@/ui/sheets'
import {MosaicPlaceholder} from './MosaicPlaceholder'

type BentoSheetProps = {
  visible: boolean
  isOnProfile: boolean
  isFirstCollection: boolean
  onClose: () => void
  onPhotos: () => void
  onLink: () => void
  onNote: () => void
  onCollection: () => void
}

/** Offers what can be created. */
export function BentoSheet({
  visible,
  isOnProfile,
  isFirstCollection,
  onClose,
  onPhotos,
  onLink,
  onNote,
  onCollection,
}: BentoSheetProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const [title, subtitle] = collectionTexts(isOnProfile, isFirstCollection)

  return (
    <SheetFrame visible={visible} onClose={onClose} label={t('common.upload')}>
      <View style={styles.bento}>
        <View style={styles.tiles}>
          <Tile label={t('cluster.photos')} Icon={CameraRollIcon} onPress={onPhotos} />
          <Tile label={t('cluster.link')} Icon={LinkIcon} onPress={onLink} />
          <Tile label={t('cluster.note')} Icon={ALargeIcon} onPress={onNote} />
        </View>
        <CustomPressable
          accessibilityLabel={t(title)}
          targetScale={0.98}
          onPress={onCollection}
          style={styles.collection}
        >
          <MosaicPlaceholder size={48} dividerColor={colors.sheetElevated} />
          <View style={styles.texts}>
            <Text style={styles.title}>{t(title)}</Text>
            <Text style={styles.subtitle}>{t(subtitle)}</Text>
          </View>
          <PlusIcon size={24} color={colors.primary} />
        </CustomPressable>
      </View>
    </SheetFrame>
  )
}

function collectionTexts(isOnProfile: boolean, isFirstCollection: boolean) {
  if (!isOnProfile) return ['cluster.createSubcluster', 'cluster.nestedFolderOfElements'] as const
  return isFirstCollection
    ? (['cluster.createFirstCluster', 'cluster.organizeElementsSubtitle'] as const)
    : (['cluster.createNewCollection', 'cluster.organizeYourElements'] as const)
}

type TileProps = {label: string; Icon: ComponentType<IconProps>; onPress: () => void}

function Tile({label, Icon, onPress}: TileProps) {
  const {colors} = useTheme()
  const styles = useStyles()
  return (
    <CustomPressable
      accessibilityLabel={label}
      targetScale={0.96}
      onPress={onPress}
      style={styles.tile}
    >
      <Icon size={24} color={colors.primary} />
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        // If larger, only the longest of them would shrink.
        maxFontSizeMultiplier={1.75}
        style={styles.label}
      >
        {label}
      </Text>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  bento: {gap: spacing.xs, paddingHorizontal: spacing.md},
  tiles: {flexDirection: 'row', gap: spacing.xs},
  tile: {
    flex: 1,
    minHeight: 90,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.xxs,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.sheetElevated,
  },
  label: {...typography.regularPlus, color: colors.primary},
  collection: {
    minHeight: 88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.sheetElevated,
  },
  texts: {flex: 1, gap: spacing.xxs},
  title: {...typography.regularPlus, color: colors.primary},
  subtitle: {...typography.caption, color: colors.tertiary},
}))
