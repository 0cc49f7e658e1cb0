import BrowserDimensions from 'react-native-web/dist/exports/Dimensions'
import {textSize} from './textSize'

type Size = {fontScale: number}
type Sizes = {window: Size; screen: Size}

/** Tells the text size together with the window's measures. */
export default class Dimensions extends BrowserDimensions {
  static get(name: keyof Sizes): Size {
    return withTextSize(super.get(name))
  }

  static addEventListener(type: 'change', listener: (sizes: Sizes) => void) {
    return super.addEventListener(type, sizes => {
      withTextSize(sizes.window)
      withTextSize(sizes.screen)
      listener(sizes)
    })
  }
}

/** Keeps the object: whoever compares it would draw again for a new one. */
function withTextSize(size: Size): Size {
  size.fontScale = textSize
  return size
}
