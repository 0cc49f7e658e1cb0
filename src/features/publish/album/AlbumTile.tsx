import {memo} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {createStyles} from '@/platform/theme'
import {AppImage} from '@/ui/images'
import {durationText} from './picking'

type AlbumTileProps = {
  item: PhotoItem
  size: number
  /** Its place among the picks, from 1; 0 if it is none. */
  place: number
  isRefused: boolean
  onToggle: (item: PhotoItem) => void
}

export const AlbumTile = memo(function AlbumTile({
  item,
  size,
  place,
  isRefused,
  onToggle,
}: AlbumTileProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const isVideo = item.mediaType === 'video'
  const duration = durationText(item.duration)

  return (
    <Pressable
      role="checkbox"
      accessibilityLabel={isVideo ? `${t('element.video')}, ${duration}` : t('chat.photo')}
      aria-checked={place > 0}
      onPress={() => onToggle(item)}
      style={[styles.tile, {width: size, height: size}]}
    >
      <AppImage source={item.uri} contentFit="cover" style={styles.picture} />
      {isVideo && <Text style={styles.duration}>{duration}</Text>}
      {isRefused && <View style={styles.veil} />}
      <View style={[styles.tick, place > 0 && styles.ticked]}>
        {place > 0 && (
          <Text maxFontSizeMultiplier={1.2} style={styles.place}>
            {place}
          </Text>
        )}
      </View>
    </Pressable>
  )
})

const useStyles = createStyles(({borderRadius, colors, typography}) => ({
  tile: {overflow: 'hidden', backgroundColor: colors.elevated},
  picture: {flex: 1},
  duration: {
    ...typography.captionPlus,
    position: 'absolute',
    right: 4,
    bottom: 4,
    color: 'white',
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowRadius: 3,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    opacity: 0.6,
    backgroundColor: colors.transparent90,
    pointerEvents: 'none',
  },
  tick: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: 'white',
    borderRadius: borderRadius.full,
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  ticked: {backgroundColor: colors.primary},
  place: {...typography.caption, color: colors.inverted},
}))
