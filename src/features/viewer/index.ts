export {useElementEngagement} from './comments/elementEngagement'
export {markElementSaved} from './details/elementDetails'
