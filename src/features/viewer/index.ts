export {useElementEngagement} from './comments/elementEngagement'
