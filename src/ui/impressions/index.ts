export {queueImpressions} from './impressionQueue'
export {useAcknowledgeForYouViewedOnDeparture} from './useAcknowledgeForYouViewedOnDeparture'
export {IMPRESSION_VIEWABILITY_CONFIG, useImpressionTracking} from './useImpressionTracking'
export {useListImpressionTracking} from './useListImpressionTracking'
