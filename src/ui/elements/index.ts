export {formatCompactCount} from './formatCompactCount'
export {LinkElement} from './LinkElement'
export {LinkFallbackCard} from './LinkFallbackCard'
export {
  getHostFromUrl,
  getLinkFallbackDomain,
  getLinkLabel,
  hasLinkFooter,
  isLinkElement,
  LINK_ELEMENT_FOOTER_HEIGHT,
} from './links'
export {MasonryBlurHashOverlay} from './MasonryBlurHashOverlay'
export {MasonryTile} from './MasonryTile'
export {NoteElement} from './NoteElement'
export {openInAppBrowser} from './openInAppBrowser'
export {TextElementView} from './TextElementView'
export {tileHeight} from './tileHeight'
export {CONTENT_BLUR_RADIUS, useContentTreatment} from './useContentTreatment'
