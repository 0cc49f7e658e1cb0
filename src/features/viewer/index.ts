export {useElementEngagement} from './comments/elementEngagement'
export {
  elementViewerRouteParams,
  openElementViewerFromList,
  type ViewerOpening,
} from './opening/openElementViewer'
export {useOpenElementViewer} from './opening/useOpenElementViewer'
