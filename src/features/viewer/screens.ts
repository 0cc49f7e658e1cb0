export {ElementsViewerScreen} from './ElementsViewerScreen'
export {ZoomOverlay} from './zoom/ZoomOverlay'
