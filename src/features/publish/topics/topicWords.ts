import {codePointCount} from '@/platform/codePoints'

const LONGEST_TOPIC = 30

/** A "#" and the name of a topic. A longer run counts as its beginning. */
const TOPIC_WORD = /#([^\s#@]{1,30})/gu

/** The name being typed between a "#" and the cursor, as yet maybe empty; null if there is none. */
export function activeTopicQuery(text: string, caret: number): string | null {
  const before = text.slice(0, Math.max(caret, 0))
  const mark = before.lastIndexOf('#')
  if (mark < 0) return null
  const name = before.slice(mark + 1)
  return /[\s@]/.test(name) || codePointCount(name) > LONGEST_TOPIC ? null : name
}

/** Puts a topic in the place of the name being typed, and the cursor behind it. */
export function replaceTopicQuery(body: string, caret: number, name: string) {
  const mark = body.slice(0, Math.max(caret, 0)).lastIndexOf('#')
  if (mark < 0) return {body, caret}
  const topic = `#${name} `
  return {
    body: body.slice(0, mark) + topic + body.slice(Math.max(caret, 0)),
    caret: mark + topic.length,
  }
}

/** In small letters. */
export function topicsIn(body: string): string[] {
  return [...body.matchAll(TOPIC_WORD)].map(([, name = '']) => name.toLowerCase())
}
