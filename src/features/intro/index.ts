export {IntroScreen} from './IntroScreen'
