import {Image} from 'expo-image'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {isBlurHash} from '@/platform/pictures/blurHash'
import {createStyles, useTheme} from '@/platform/theme'
import {Masonry} from '@/ui/lists'
import {tileHeight} from './tileHeight'

type MasonryBlurHashOverlayProps = {
  elements: readonly ElementTileItem[]
  columnCount?: number
  /** Both as in the grid below, so that tiles and colours line up. */
  header?: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
  background?: 'opaque' | 'tinted'
  overlayElevation?: number
}

/** Repeats a grid in blurred colours while other results are on their way. */
export function MasonryBlurHashOverlay({
  elements,
  columnCount,
  header,
  contentContainerStyle,
  background = 'tinted',
  overlayElevation,
}: MasonryBlurHashOverlayProps) {
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View
      style={[
        styles.overlay,
        {
          backgroundColor: background === 'opaque' ? colors.background : `${colors.background}10`,
          elevation: overlayElevation,
        },
      ]}
    >
      <Masonry
        items={elements}
        columnCount={columnCount}
        heightOf={tileHeight}
        renderTile={renderPlaceholder}
        header={header}
        contentContainerStyle={contentContainerStyle}
        scrollEnabled={false}
      />
    </View>
  )
}

function renderPlaceholder(element: ElementTileItem) {
  return <Placeholder blurHash={element.blurHash} />
}

function Placeholder({blurHash}: {blurHash?: string}) {
  const styles = useStyles()
  return (
    <View style={styles.tile}>
      {blurHash && isBlurHash(blurHash) && (
        <Image
          placeholder={{blurhash: blurHash}}
          placeholderContentFit="cover"
          contentFit="cover"
          transition={0}
          style={styles.blurHash}
        />
      )}
    </View>
  )
}

const useStyles = createStyles(theme => ({
  overlay: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  tile: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: theme.borderRadius.element,
    backgroundColor: theme.colors.elevated,
  },
  blurHash: {width: '100%', height: '100%'},
}))
