import {textSize} from './textSize'

export type TextLimit = {allowFontScaling?: boolean; maxFontSizeMultiplier?: number | null}

/** How large a text is drawn that may keep to a limit. */
export function limitedSize({allowFontScaling = true, maxFontSizeMultiplier}: TextLimit): number {
  return Math.min(textSize, allowFontScaling ? maxFontSizeMultiplier || Infinity : 1)
}

export function sized(size: number) {
  return size < textSize ? {'--text-size': `${size}`} : null
}
