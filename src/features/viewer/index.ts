export {useElementEngagement} from './comments/elementEngagement'
export {elementViewerRouteParams, openElementViewerFromList} from './opening/openElementViewer'
export {useOpenInViewer} from './opening/useOpenInViewer'
