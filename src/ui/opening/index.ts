export {
  clearCanvasEntryHandoff,
  createCanvasEntryHandoff,
  feedElementFromDetails,
  peekCanvasEntryHandoff,
} from './canvasHandoff'
export {closeCommunityPicker, openCommunityPicker, useCommunityPickerOpen} from './communityPicker'
export {
  type ElementViewerState,
  useElementViewerStore,
  type ViewerElement,
} from './elementViewerStore'
export {useGlobalCreateFlowStore} from './globalCreateFlowStore'
export {pushGlobalSearch, useGlobalSearchRequestStore} from './globalSearch'
export {elementViewerRouteParams, openElementViewerFromList} from './openElementViewer'
export {useOpenCollection} from './useOpenCollection'
export {useOpenInViewer} from './useOpenInViewer'
