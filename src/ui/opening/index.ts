export {
  type ElementViewerState,
  useElementViewerStore,
  type ViewerElement,
} from './elementViewerStore'
export {elementViewerRouteParams, openElementViewerFromList} from './openElementViewer'
export {useOpenInViewer} from './useOpenInViewer'
