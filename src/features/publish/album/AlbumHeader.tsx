import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import {chosen} from '@/platform/accessibility'
import type {PhotoMediaType} from '@/platform/photos/photoLibrary'
import {createStyles, useTheme} from '@/platform/theme'
import {ArrivingView, HeaderControl} from '@/ui/chrome'
import {ChevronDownIcon, CloseIcon} from '@/ui/icons'
import {HEADER_CONTROL_SIZE} from '@/ui/layout'

export const ALBUM_HEADER_HEIGHT = 48

type AlbumHeaderProps = {
  title: string
  isPanelOpen: boolean
  onTitlePress: () => void
  onClose: () => void
}

/** Its title opens the list of albums. */
export function AlbumHeader({title, isPanelOpen, onTitlePress, onClose}: AlbumHeaderProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View style={styles.header}>
      {/* The editor's way back stood there a moment ago, and closing forgets the picked photos. */}
      <ArrivingView>
        <HeaderControl label={t('a11y.close')} onPress={onClose}>
          <CloseIcon size={24} color={colors.primary} />
        </HeaderControl>
      </ArrivingView>
      <Pressable
        role="button"
        accessibilityLabel={title}
        aria-expanded={isPanelOpen}
        onPress={onTitlePress}
        style={styles.album}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <View style={isPanelOpen && styles.turned}>
          <ChevronDownIcon size={16} color={colors.primary} />
        </View>
      </Pressable>
      <View style={styles.counterweight} />
    </View>
  )
}

export const TABS = {
  all: {title: 'publish.album.all', mediaTypes: ['photo', 'video']},
  video: {title: 'publish.album.videos', mediaTypes: ['video']},
  photo: {title: 'publish.album.photos', mediaTypes: ['photo']},
} as const satisfies Record<string, {title: string; mediaTypes: readonly PhotoMediaType[]}>

export type AlbumTab = keyof typeof TABS

type AlbumTabsProps = {tab: AlbumTab; onChange: (tab: AlbumTab) => void}

export function AlbumTabs({tab: current, onChange}: AlbumTabsProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <View role="tablist" style={styles.tabs}>
      {(Object.keys(TABS) as AlbumTab[]).map(tab => (
        <Pressable
          key={tab}
          role="tab"
          {...chosen(tab === current)}
          onPress={() => onChange(tab)}
          style={styles.tab}
        >
          <Text style={[styles.label, tab === current && styles.currentLabel]}>
            {t(TABS[tab].title)}
          </Text>
          <View style={[styles.line, tab === current && styles.currentLine]} />
        </Pressable>
      ))}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  header: {
    height: ALBUM_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.xs,
  },
  album: {
    minHeight: 40,
    maxWidth: 220,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
  },
  title: {...typography.largePlus, flexShrink: 1, color: colors.primary},
  turned: {transform: [{rotate: '180deg'}]},
  counterweight: {width: HEADER_CONTROL_SIZE},
  tabs: {flexDirection: 'row', justifyContent: 'center', gap: spacing.xl},
  tab: {alignItems: 'center', gap: spacing.xxs, paddingTop: spacing.xs},
  label: {...typography.regular, color: colors.tertiary},
  currentLabel: {...typography.regularPlus, color: colors.primary},
  line: {height: 2, width: '100%'},
  currentLine: {backgroundColor: colors.primary},
}))
