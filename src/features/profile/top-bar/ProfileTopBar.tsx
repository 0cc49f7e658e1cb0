import {useTranslation} from 'react-i18next'
import {useWindowDimensions, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {ChevronLeftIcon, GearIcon, MoreIcon, ShareIcon} from '@/ui/icons'
import {
  HEADER_CONTENT_HEIGHT,
  HEADER_CONTROL_SIZE,
  HEADER_HORIZONTAL_INSET,
  HEADER_ICON_SIZE,
} from '@/ui/layout'
import type {ProfileBar} from './profileBar'
import {SearchMorph} from './SearchMorph'

const BUTTON_GAP = 8
const PILL_GAP = 4
/** From the search button to the end of the window, past the last button. */
const SEARCH_END = HEADER_HORIZONTAL_INSET + HEADER_CONTROL_SIZE + BUTTON_GAP

type ProfileTopBarProps = ProfileBar & {
  topInset: number
  /** 1 while the header is out of sight, else 0. */
  revealProgress: SharedValue<number>
}

/** Stays above a profile. Once the names have moved out, its search says whose profile it is. */
export function ProfileTopBar({
  topInset,
  revealProgress,
  profile,
  isMyProfile,
  hasWayBack,
  isLocked,
  searchButton,
  ...on
}: ProfileTopBarProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {width} = useWindowDimensions()
  const icon = {size: HEADER_ICON_SIZE, color: colors.primary}
  const username = profile?.username ?? ''
  const startButtons = Number(hasWayBack) + Number(isMyProfile)
  const startWidth = startButtons * (HEADER_CONTROL_SIZE + BUTTON_GAP) - BUTTON_GAP

  return (
    <View style={[styles.bar, {paddingTop: topInset}]}>
      <View style={styles.row}>
        <View style={styles.start}>
          {hasWayBack ? (
            <IconButton
              variant="secondary"
              accessibilityLabel={t('common.back')}
              Icon={<ChevronLeftIcon {...icon} />}
              onPress={on.onBackPress}
            />
          ) : null}
          {isMyProfile ? (
            <IconButton
              variant="secondary"
              accessibilityLabel={t('cluster.share')}
              Icon={<ShareIcon {...icon} />}
              onPress={on.onSharePress}
            />
          ) : null}
        </View>
        {isLocked ? null : (
          <SearchMorph
            ref={searchButton}
            label={[t('common.search'), username].filter(Boolean).join(', ')}
            name={username}
            avatar={profile?.avatar ?? null}
            avatarSeed={profile?.id}
            progress={revealProgress}
            end={SEARCH_END}
            expandedWidth={width - SEARCH_END - HEADER_HORIZONTAL_INSET - startWidth - PILL_GAP}
            onPress={on.onSearchPress}
          />
        )}
        <IconButton
          variant="secondary"
          accessibilityLabel={t(isMyProfile ? 'settings.title' : 'a11y.more')}
          Icon={isMyProfile ? <GearIcon {...icon} /> : <MoreIcon {...icon} />}
          onPress={on.onMenuPress}
        />
      </View>
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 30,
    backgroundColor: colors.background,
  },
  row: {
    height: HEADER_CONTENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
  },
  start: {flexDirection: 'row', gap: BUTTON_GAP},
}))
