import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {BackButton} from '@/ui/chrome'
import {MoreIcon, SearchIcon} from '@/ui/icons'
import {
  HEADER_CONTENT_HEIGHT,
  HEADER_CONTROL_SIZE,
  HEADER_HORIZONTAL_INSET,
  HEADER_ICON_SIZE,
} from '@/ui/layout'
import {useSearchButton} from '@/ui/scoped-search'

type ClusterTopBarProps = {
  isSearching: boolean
  onBack: () => void
  onSearch: () => void
  onMore: () => void
}

/** Buttons that float over a collection. */
export function ClusterTopBar({isSearching, onBack, onSearch, onMore}: ClusterTopBarProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const searchButton = useSearchButton(isSearching)
  const icon = {size: HEADER_ICON_SIZE, color: useTheme().colors.primary}

  return (
    <View pointerEvents="box-none" style={[styles.bar, {top}]}>
      <BackButton onPress={onBack} />
      <View pointerEvents="box-none" style={styles.actions}>
        <IconButton
          ref={searchButton}
          variant="secondary"
          accessibilityLabel={t('common.search')}
          Icon={<SearchIcon {...icon} />}
          onPress={onSearch}
        />
        <IconButton
          variant="secondary"
          accessibilityLabel={t('a11y.more')}
          Icon={<MoreIcon {...icon} />}
          onPress={onMore}
        />
      </View>
    </View>
  )
}

const TOP_PADDING = (HEADER_CONTENT_HEIGHT - HEADER_CONTROL_SIZE) / 2
export const TOP_BAR_HEIGHT = TOP_PADDING + HEADER_CONTROL_SIZE

const useStyles = createStyles(({spacing}) => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: TOP_BAR_HEIGHT,
    paddingTop: TOP_PADDING,
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
  },
  actions: {flexDirection: 'row', gap: spacing.xs},
}))
