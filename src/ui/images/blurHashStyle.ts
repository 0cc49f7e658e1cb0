import {getHexColorFromBlurHash} from '@/platform/pictures/blurHash'

type ColorStyle = {backgroundColor: string}

const styles = new Map<string, ColorStyle>()

/** Always the same record for the same hash, so that no tile is styled anew. */
export function getBlurhashColorStyle(hash: string | null | undefined): ColorStyle | undefined {
  if (!hash) return undefined
  const known = styles.get(hash)
  if (known) return known
  const style = {backgroundColor: getHexColorFromBlurHash(hash)}
  styles.set(hash, style)
  return style
}
