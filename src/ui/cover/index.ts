export {collapseAt, stickyProgressAt} from './collapse'
export {CoverShades, CoverVeil} from './CoverShades'
export {CoverStatusBar} from './CoverStatusBar'
export {
  HERO_CARD_INSET,
  HERO_BORDER_RADIUS,
  HERO_CONTENT_INSET,
  HERO_NAME_ROW_HEIGHT,
  HERO_AVATAR_GAP,
  HERO_NAME_LEFT,
  HERO_NAME_CENTER_FROM_BOTTOM_ESTIMATE,
  getHeroHeight,
  getHeroContentWidth,
  getHeroNameWidth,
} from './coverLayout'
export {
  ON_IMAGE_BUTTON_BACKGROUND,
  ON_IMAGE_FOREGROUND,
  ON_IMAGE_MAIN_BUTTON,
} from './onImageColors'
export {VerifiedProfileStickyTopBar} from './VerifiedProfileStickyTopBar'
