import {useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, ScrollView, type ScrollViewInstance, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {CloseIcon} from '@/ui/icons'
import {AppImage} from '@/ui/images'
import {useGoingOn} from '@/ui/top-layer'
import {MAX_IMAGES} from '../draft/publishDraft'
import {countPicks, type Picks} from './picking'

type PicksPanelProps = {picks: Picks; onRemove: (item: PhotoItem) => void; onNext: () => void}

/** What is picked, in its order, and the way on. */
export function PicksPanel({picks, onRemove, onNext}: PicksPanelProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const strip = useRef<ScrollViewInstance>(null)
  const length = useRef(0)
  const {refOf, goOnAfter} = useGoingOn()
  const {imageCount, hasVideo} = countPicks(picks)
  const counts = hasVideo ? {count: 1, max: 1} : {count: imageCount, max: MAX_IMAGES}

  /** The newest pick comes last. */
  function showNewest(newLength: number) {
    if (newLength > length.current) strip.current?.scrollToEnd()
    length.current = newLength
  }

  function remove(item: PhotoItem) {
    goOnAfter(item.id)
    onRemove(item)
  }

  return (
    <View style={[styles.panel, {paddingBottom: bottom + spacing.xs}]}>
      <ScrollView
        ref={strip}
        horizontal
        onContentSizeChange={showNewest}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {picks.picked.map((item, index) => (
          <View key={item.id} style={styles.thumb}>
            <AppImage source={item.uri} contentFit="cover" style={styles.picture} />
            <Pressable
              ref={refOf(item.id)}
              role="button"
              accessibilityLabel={`${t('common.remove')}, ${index + 1}`}
              hitSlop={6}
              onPress={() => remove(item)}
              style={styles.remove}
            >
              <CloseIcon size={10} color="white" />
            </Pressable>
          </View>
        ))}
      </ScrollView>
      <View style={styles.next}>
        <Button fullWidth text={t('publish.album.next', counts)} onPress={onNext} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing}) => ({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: spacing.sm,
    paddingTop: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    backgroundColor: colors.background,
  },
  strip: {gap: spacing.xs, paddingHorizontal: spacing.md},
  thumb: {
    width: 56,
    height: 56,
    overflow: 'hidden',
    borderRadius: borderRadius.xs,
    backgroundColor: colors.elevated,
  },
  picture: {flex: 1},
  remove: {
    position: 'absolute',
    top: 3,
    right: 3,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  next: {paddingHorizontal: spacing.md},
}))
