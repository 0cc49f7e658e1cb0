import {useWindowDimensions} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ElementDetails} from '@/data/repositories/records/elements'
import type {Size} from '@/platform/geometry'
import {useTheme} from '@/platform/theme'
import {getBarReservedSpace, HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {getElementViewerHeight, getMaxMediaHeight, getSnappedContainFittedSize} from './mediaLayout'

/** Of its two rows, for which there is room as long as texts have their usual size. */
const CAPTION_HEIGHT = 44

/** As large as the header, the floating bar and the texts around the media allow. */
export function useMediaSize({aspectRatio, images, text}: ElementDetails): Size {
  const {spacing} = useTheme()
  const {width, height, fontScale} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  const maxHeight = getMaxMediaHeight({
    viewerHeight: getElementViewerHeight(height, top, HEADER_CONTENT_HEIGHT),
    bottomOverlayClearance:
      getBarReservedSpace(bottom) + spacing.md + (fontScale - 1) * CAPTION_HEIGHT,
    topInset: spacing.sm,
    hasPageIndicator: images.length > 1 && !text,
    fallbackMaxHeight: (width * 4) / 3,
  })
  return getSnappedContainFittedSize(width, maxHeight, aspectRatio, spacing.md)
}
