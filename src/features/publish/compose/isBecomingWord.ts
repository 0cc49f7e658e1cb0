import {codePointCount} from '@/platform/codePoints'

const WORDS = /[\u3040-\u30ff\u3400-\u9fff]/
/** A phrase of seven Chinese letters has some twenty Latin ones. Kana become half as many, or stay. */
const LETTERS = /(?:[a-z'’]{1,24}|[\u3040-\u30ff]{1,8}[a-zａ-ｚ]{0,3})$/i
/** Keyboards write letter by letter, or two at once: `ni` becomes `ni'h`. */
const MOST_AT_ONCE = 2

/**
 * Chinese and Japanese are written in more letters than their words have. Phones don't tell which are
 * still to become a word, but the text does: those before the cursor, where all others fit.
 */
export function isBecomingWord(text: string, textBefore: string, limit: number): boolean {
  if (!WORDS.test(text) || text.length - textBefore.length > MOST_AT_ONCE) return false
  const end = commonEnd(text, textBefore)
  const [letters = ''] = LETTERS.exec(text.slice(0, text.length - end)) ?? []
  return letters !== '' && codePointCount(text) - letters.length < limit
}

/** How many letters two texts end in alike: what was typed stands before them. */
function commonEnd(one: string, other: string): number {
  const most = Math.min(one.length, other.length)
  let count = 0
  while (count < most && one.at(-count - 1) === other.at(-count - 1)) count++
  return count
}
