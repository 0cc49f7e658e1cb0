import type {FlashListRef} from '@shopify/flash-list'
import {useMemo, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, type TextInputInstance, View} from 'react-native'
import Animated, {Easing, FadeIn, FadeOut} from 'react-native-reanimated'
import type {PinnedCommunity} from '@/data/repositories/pinned-communities/catalog'
import {usePinnedCommunities} from '@/data/repositories/pinned-communities/pinnedCommunities'
import {useSyncedCommunities} from '@/data/repositories/pinned-communities/useSyncedCommunities'
import {navigate} from '@/platform/pages/navigation'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {SearchInputBar} from '@/ui/inputs'
import {SearchBarCancelSlot} from '@/ui/scoped-search'
import {
  AppSheet,
  SheetGrabber,
  SheetScrollArea,
  useActAfterClose,
  useOpeningState,
} from '@/ui/sheets'
import {CommunityList, Hint} from './CommunityList'
import {useFoundCommunities} from './useFoundCommunities'

const FADE_MS = 220
const CANCEL_GLIDE = {duration: 220, easing: Easing.out(Easing.cubic)}
/** A phone may give the field its focus back right after it was taken. */
const REFOCUS_GUARD_MS = 800
const DETENTS = [1]

type CommunityPickerSheetProps = {visible: boolean; onClose: () => void}

/** Finds a community, among those known and those of the service, and opens its page. */
export function CommunityPickerSheet({visible, onClose}: CommunityPickerSheetProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const closeAndThen = useActAfterClose(visible, onClose)
  const {mine, others, ready} = usePinnedCommunities()
  const [text, setText] = useOpeningState(visible, () => '')
  const [isSearching, setSearching] = useOpeningState(visible, () => false)
  const field = useRef<TextInputInstance>(null)
  const cancelledAt = useRef(0)
  const list = useRef<FlashListRef<PinnedCommunity>>(null)

  useSyncedCommunities(visible)

  const recommended = useMemo(
    () => [...mine, ...others].sort((a, b) => (b.memberCount || 0) - (a.memberCount || 0)),
    [mine, others],
  )
  const keyword = text.trim()
  const found = useFoundCommunities(keyword, recommended)

  function enterSearch() {
    if (Date.now() - cancelledAt.current < REFOCUS_GUARD_MS) field.current?.blur()
    else setSearching(true)
  }

  function cancelSearch() {
    cancelledAt.current = Date.now()
    field.current?.blur()
    setText('')
    setSearching(false)
  }

  const open = ({id, name}: PinnedCommunity) =>
    closeAndThen(() => navigate('CommunityDetail', {communityId: id, name}))

  return (
    <AppSheet
      visible={visible}
      onClose={onClose}
      label={t('community.picker.title')}
      detents={DETENTS}
      bottomInset={false}
      scrollableRef={list}
    >
      <SheetGrabber />
      <Text role="heading" style={styles.title}>
        {t('community.picker.title')}
      </Text>
      <View style={styles.search}>
        <SearchInputBar
          inputRef={field}
          value={text}
          onChangeText={setText}
          onFocus={enterSearch}
          placeholder={t('common.search')}
          style={styles.field}
        />
        <SearchBarCancelSlot
          active={isSearching}
          label={t('common.cancel')}
          glide={CANCEL_GLIDE}
          textStyle={styles.cancel}
          onPress={cancelSearch}
        />
      </View>
      <SheetScrollArea style={styles.layers}>
        <Animated.View
          key={isSearching ? 'found' : 'recommended'}
          entering={FadeIn.duration(FADE_MS)}
          exiting={FadeOut.duration(FADE_MS)}
          style={styles.layer}
        >
          {isSearching && !keyword ? (
            <Hint text={t('community.picker.searchHint')} />
          ) : isSearching || ready ? (
            <CommunityList
              ref={list}
              communities={isSearching ? found : recommended}
              emptyText={t(isSearching ? 'community.picker.noResults' : 'community.listEmpty')}
              onOpen={open}
            />
          ) : (
            <LogoSpinner size={32} style={styles.spinner} />
          )}
        </Animated.View>
      </SheetScrollArea>
    </AppSheet>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  title: {
    ...typography.largePlus,
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.md,
    textAlign: 'center',
    color: colors.primary,
  },
  search: {flexDirection: 'row', marginBottom: spacing.xs, paddingHorizontal: spacing.md},
  field: {flex: 1},
  cancel: {paddingLeft: 12},
  layers: {flex: 1},
  layer: {flex: 1},
  spinner: {marginTop: 80, alignSelf: 'center'},
}))
