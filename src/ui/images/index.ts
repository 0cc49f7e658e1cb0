export {AppImage} from './AppImage'
export {getBlurhashColorStyle} from './blurHashStyle'
export {GatedElementImage} from './GatedElementImage'
export {
  getScaledImageUrl,
  gridThumbnailSource,
  hasImageSizeParams,
  MAX_THUMBNAIL_WIDTH,
} from './imageAddresses'
export {PicturesHeldContext} from './PicturesHeldContext'
export {prefetch} from './prefetch'
export {
  GRID_PREFETCH_START_INDEX,
  tilePrefetchSource,
  tileThumbCacheKey,
  tileThumbnailPlaceholder,
  uriOfImageSource,
} from './thumbnails'
