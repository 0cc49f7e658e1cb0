import BrowserDimensions from 'react-native-web/dist/exports/Dimensions'
import {textSize} from './textSize'

type Size = {fontScale: number}

/** Tells the text size together with the window's measures. */
export default class Dimensions extends BrowserDimensions {
  static get(name: 'window' | 'screen'): Size {
    return withTextSize(super.get(name))
  }
}

// As the first to hear of a change, before anybody reads the new measures.
BrowserDimensions.addEventListener('change', ({window, screen}) => {
  withTextSize(window)
  withTextSize(screen)
})

/** Keeps the object: whoever compares it would draw again for a new one. */
function withTextSize(size: Size): Size {
  size.fontScale = textSize
  return size
}
