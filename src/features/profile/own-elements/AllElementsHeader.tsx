import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Keyboard, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useBackInstead} from '@/platform/pages/useBackInstead'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {BackButton, ScreenHeader} from '@/ui/chrome'
import {GridIcon, SearchIcon} from '@/ui/icons'
import {SearchInputBar} from '@/ui/inputs'
import {HEADER_CONTENT_HEIGHT, HEADER_HORIZONTAL_INSET, HEADER_ICON_SIZE} from '@/ui/layout'
import {SearchBarCancelSlot, useSearchButton} from '@/ui/scoped-search'

type AllElementsHeaderProps = {
  onBackPress: () => void
  /** Left out while there is nothing to lay out. */
  onCanvasPress?: () => void
  /** Told of every search, and with an empty term of its end. */
  onSearch: (searchTerm: string) => void
}

/** A header that turns into a search field. */
export function AllElementsHeader({onBackPress, onCanvasPress, onSearch}: AllElementsHeaderProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const [isSearching, setSearching] = useState(false)
  const searchButton = useSearchButton(isSearching)
  const icon = {size: HEADER_ICON_SIZE, color: colors.primary}

  if (isSearching) {
    return (
      <SearchHeader
        onBackPress={onBackPress}
        onSearch={onSearch}
        onCancel={() => {
          Keyboard.dismiss()
          setSearching(false)
          onSearch('')
        }}
      />
    )
  }
  return (
    <ScreenHeader
      onBack={onBackPress}
      actions={
        <View style={styles.actions}>
          <IconButton
            ref={searchButton}
            variant="secondary"
            accessibilityLabel={t('common.search')}
            Icon={<SearchIcon {...icon} />}
            onPress={() => setSearching(true)}
          />
          <IconButton
            variant="secondary"
            accessibilityLabel={t('canvas.viewCanvas')}
            Icon={<GridIcon {...icon} />}
            disabled={!onCanvasPress}
            onPress={onCanvasPress}
            style={!onCanvasPress && styles.dimmed}
          />
        </View>
      }
    />
  )
}

type SearchHeaderProps = Pick<AllElementsHeaderProps, 'onBackPress' | 'onSearch'> & {
  onCancel: () => void
}

function SearchHeader({onBackPress, onSearch, onCancel}: SearchHeaderProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const [text, setText] = useState('')
  useBackInstead(true, onCancel)

  function changeText(typed: string) {
    setText(typed)
    if (!typed.trim()) onSearch('')
  }

  return (
    <View style={[styles.searchHeader, {paddingTop: top}]}>
      <View style={styles.searchRow}>
        <BackButton onPress={onBackPress} />
        <SearchInputBar
          autoFocus
          value={text}
          placeholder={t('common.search')}
          onChangeText={changeText}
          onSubmitEditing={() => onSearch(text.trim())}
          style={styles.field}
        />
        <SearchBarCancelSlot active label={t('common.cancel')} onPress={onCancel} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  actions: {flexDirection: 'row', gap: spacing.xs},
  dimmed: {opacity: 0.4},
  searchHeader: {zIndex: 110, backgroundColor: colors.background},
  searchRow: {
    height: HEADER_CONTENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
  },
  field: {flex: 1, marginLeft: spacing.xs},
}))
