export {ShareCanvasCard} from './ShareCanvasCard'
export {ShareCards} from './ShareCards'
export {loadTextFonts} from './textLine'
