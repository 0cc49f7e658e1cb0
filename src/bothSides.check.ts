// Imported by nobody: the type checker fails here when a module offers the browser something else
// than the phone. A test sees to it that no pair is missing.

type SameExports<Phone, Browser> = [Phone, Browser] extends [Browser, Phone] ? true : false

type Checked<Modules extends Record<string, true>> = Modules

export type BothSides = Checked<{
  'features/canvas/tiles/TilePicture': SameExports<
    typeof import('./features/canvas/tiles/TilePicture'),
    typeof import('./features/canvas/tiles/TilePicture.web')
  >
  'features/clusters/share/cards/textLine': SameExports<
    typeof import('./features/clusters/share/cards/textLine'),
    typeof import('./features/clusters/share/cards/textLine.web')
  >
  'features/intro/pictures/freshClip': SameExports<
    typeof import('./features/intro/pictures/freshClip'),
    typeof import('./features/intro/pictures/freshClip.web')
  >
  'features/intro/usePageHeight': SameExports<
    typeof import('./features/intro/usePageHeight'),
    typeof import('./features/intro/usePageHeight.web')
  >
  'features/onboarding/crossFade': SameExports<
    typeof import('./features/onboarding/crossFade'),
    typeof import('./features/onboarding/crossFade.web')
  >
  'features/publish/compose/placeCursor': SameExports<
    typeof import('./features/publish/compose/placeCursor'),
    typeof import('./features/publish/compose/placeCursor.web')
  >
  'features/publish/create/useNoteTextScale': SameExports<
    typeof import('./features/publish/create/useNoteTextScale'),
    typeof import('./features/publish/create/useNoteTextScale.web')
  >
  'features/publish/editor/FilteredPhoto': SameExports<
    typeof import('./features/publish/editor/FilteredPhoto'),
    typeof import('./features/publish/editor/FilteredPhoto.web')
  >
  'features/viewer/stage/useArrowKeys': SameExports<
    typeof import('./features/viewer/stage/useArrowKeys'),
    typeof import('./features/viewer/stage/useArrowKeys.web')
  >
  'features/viewer/video/Video': SameExports<
    typeof import('./features/viewer/video/Video'),
    typeof import('./features/viewer/video/Video.web')
  >
  'platform/androidSystem': SameExports<
    typeof import('./platform/androidSystem'),
    typeof import('./platform/androidSystem.web')
  >
  'platform/contacts': SameExports<
    typeof import('./platform/contacts'),
    typeof import('./platform/contacts.web')
  >
  'platform/files/keptFiles': SameExports<
    typeof import('./platform/files/keptFiles'),
    typeof import('./platform/files/keptFiles.web')
  >
  'platform/files/localFiles': SameExports<
    typeof import('./platform/files/localFiles'),
    typeof import('./platform/files/localFiles.web')
  >
  'platform/files/uploadBody': SameExports<
    typeof import('./platform/files/uploadBody'),
    typeof import('./platform/files/uploadBody.web')
  >
  'platform/outside/links': SameExports<
    typeof import('./platform/outside/links'),
    typeof import('./platform/outside/links.web')
  >
  'platform/outside/sharing': SameExports<
    typeof import('./platform/outside/sharing'),
    typeof import('./platform/outside/sharing.web')
  >
  'platform/pages/hardwareBack': SameExports<
    typeof import('./platform/pages/hardwareBack'),
    typeof import('./platform/pages/hardwareBack.web')
  >
  'platform/permissions': SameExports<
    typeof import('./platform/permissions'),
    typeof import('./platform/permissions.web')
  >
  'platform/photos/photoLibrary': SameExports<
    typeof import('./platform/photos/photoLibrary'),
    typeof import('./platform/photos/photoLibrary.web')
  >
  'platform/photos/photoPicker': SameExports<
    typeof import('./platform/photos/photoPicker'),
    typeof import('./platform/photos/photoPicker.web')
  >
  'platform/photos/photoRendering': SameExports<
    typeof import('./platform/photos/photoRendering'),
    typeof import('./platform/photos/photoRendering.web')
  >
  'platform/pictures/assetNumber': SameExports<
    typeof import('./platform/pictures/assetNumber'),
    typeof import('./platform/pictures/assetNumber.web')
  >
  'platform/pictures/imageCache': SameExports<
    typeof import('./platform/pictures/imageCache'),
    typeof import('./platform/pictures/imageCache.web')
  >
  'platform/secureStore': SameExports<
    typeof import('./platform/secureStore'),
    typeof import('./platform/secureStore.web')
  >
  'platform/theme/fonts': SameExports<
    typeof import('./platform/theme/fonts'),
    typeof import('./platform/theme/fonts.web')
  >
  'platform/touch-and-keys/hapticEffects': SameExports<
    typeof import('./platform/touch-and-keys/hapticEffects'),
    typeof import('./platform/touch-and-keys/hapticEffects.web')
  >
  'platform/touch-and-keys/keepsFocus': SameExports<
    typeof import('./platform/touch-and-keys/keepsFocus'),
    typeof import('./platform/touch-and-keys/keepsFocus.web')
  >
  'platform/touch-and-keys/spaceBar': SameExports<
    typeof import('./platform/touch-and-keys/spaceBar'),
    typeof import('./platform/touch-and-keys/spaceBar.web')
  >
  'platform/touch-and-keys/movable': SameExports<
    typeof import('./platform/touch-and-keys/movable'),
    typeof import('./platform/touch-and-keys/movable.web')
  >
  'platform/touch-and-keys/swallowClick': SameExports<
    typeof import('./platform/touch-and-keys/swallowClick'),
    typeof import('./platform/touch-and-keys/swallowClick.web')
  >
  'platform/touch-and-keys/turnable': SameExports<
    typeof import('./platform/touch-and-keys/turnable'),
    typeof import('./platform/touch-and-keys/turnable.web')
  >
  'platform/touch-and-keys/useOwnSwipes': SameExports<
    typeof import('./platform/touch-and-keys/useOwnSwipes'),
    typeof import('./platform/touch-and-keys/useOwnSwipes.web')
  >
  'platform/touch-and-keys/withMouse': SameExports<
    typeof import('./platform/touch-and-keys/withMouse'),
    typeof import('./platform/touch-and-keys/withMouse.web')
  >
  'shell/lendSamplePhotos': SameExports<
    typeof import('./shell/lendSamplePhotos'),
    typeof import('./shell/lendSamplePhotos.web')
  >
  'shell/navigators/useStackOptions': SameExports<
    typeof import('./shell/navigators/useStackOptions'),
    typeof import('./shell/navigators/useStackOptions.web')
  >
  'ui/chrome/ScreenReach': SameExports<
    typeof import('./ui/chrome/ScreenReach'),
    typeof import('./ui/chrome/ScreenReach.web')
  >
  'ui/drawing/decodePicture': SameExports<
    typeof import('./ui/drawing/decodePicture'),
    typeof import('./ui/drawing/decodePicture.web')
  >
  'ui/drawing/loadDrawingLibrary': SameExports<
    typeof import('./ui/drawing/loadDrawingLibrary'),
    typeof import('./ui/drawing/loadDrawingLibrary.web')
  >
  'ui/images/ImageView': SameExports<
    typeof import('./ui/images/ImageView'),
    typeof import('./ui/images/ImageView.web')
  >
  'ui/lists/inverted/useTurnedWheel': SameExports<
    typeof import('./ui/lists/inverted/useTurnedWheel'),
    typeof import('./ui/lists/inverted/useTurnedWheel.web')
  >
  'ui/refresh/useTouchClaim': SameExports<
    typeof import('./ui/refresh/useTouchClaim'),
    typeof import('./ui/refresh/useTouchClaim.web')
  >
  'ui/scroll-host/ScrollHost': SameExports<
    typeof import('./ui/scroll-host/ScrollHost'),
    typeof import('./ui/scroll-host/ScrollHost.web')
  >
  'ui/sheets/SheetScrollArea': SameExports<
    typeof import('./ui/sheets/SheetScrollArea'),
    typeof import('./ui/sheets/SheetScrollArea.web')
  >
  'ui/sheets/ignoreSecondTap': SameExports<
    typeof import('./ui/sheets/ignoreSecondTap'),
    typeof import('./ui/sheets/ignoreSecondTap.web')
  >
  'ui/top-layer/TopLayer': SameExports<
    typeof import('./ui/top-layer/TopLayer'),
    typeof import('./ui/top-layer/TopLayer.web')
  >
  'ui/unfolding-text/TextOfLines': SameExports<
    typeof import('./ui/unfolding-text/TextOfLines'),
    typeof import('./ui/unfolding-text/TextOfLines.web')
  >
  'ui/vector-animation/AnimationPlayer': SameExports<
    typeof import('./ui/vector-animation/AnimationPlayer'),
    typeof import('./ui/vector-animation/AnimationPlayer.web')
  >
}>
