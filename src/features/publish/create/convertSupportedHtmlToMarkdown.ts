// Typed brackets pass as these two, which no text can hold, until all tags are gone.
const LESS = '\uFDD0'
const GREATER = '\uFDD1'

const NAMED: Record<string, string> = {nbsp: ' ', amp: '&', lt: LESS, gt: GREATER, quot: '"'}
const LAST_CODE_POINT = 0x10ffff

/** What notes are stored as: headings, bullet lists, bold and italic. Other markup leaves its text. */
export function convertSupportedHtmlToMarkdown(html = ''): string {
  return decodeReferences(html)
    .replace(/<ul[^>]*>([^]*?)<\/ul>/gi, (_, list: string) => `${bulletLines(list)}\n\n`)
    .replace(/\r\n?/g, '\n')
    .replace(/<br\s*\/?>/gi, '\n')
    .replace(/<h1[^>]*>([^]*?)<\/h1>/gi, '# $1\n\n')
    .replace(/<h2[^>]*>([^]*?)<\/h2>/gi, '## $1\n\n')
    .replace(/<(strong|b)[^>]*>([^]*?)<\/\1>/gi, (_, _tag, text: string) => mark(text, '**'))
    .replace(/<(em|i)[^>]*>([^]*?)<\/\1>/gi, (_, _tag, text: string) => mark(text, '*'))
    .replace(/<\/(p|div)>/gi, '\n\n')
    .replace(/<[^>]+>/g, '')
    .replace(/[ \t]+\n/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim()
    .replaceAll(LESS, '<')
    .replaceAll(GREATER, '>')
}

function decodeReferences(html: string): string {
  return html.replace(
    /&(?:#x([0-9a-f]+)|#(\d+)|(nbsp|amp|lt|gt|quot));/gi,
    (reference, hex?: string, decimal?: string, name?: string) => {
      if (name) return NAMED[name.toLowerCase()] ?? reference
      const code = hex ? parseInt(hex, 16) : Number(decimal)
      if (code > LAST_CODE_POINT) return reference
      const character = String.fromCodePoint(code)
      return {'<': LESS, '>': GREATER}[character] ?? character
    },
  )
}

function bulletLines(list: string): string {
  const items = [...list.matchAll(/<li[^>]*>([^]*?)<\/li>/gi)]
  return items.map(([, item = '']) => `- ${item.trim()}`).join('\n')
}

/** Readers know a mark only right beside its text, so blanks at the ends move out of it. */
function mark(text: string, sign: string): string {
  const inner = text.trim()
  if (text && !inner) return text
  const [before = '', after = ''] = text.split(inner)
  return before + sign + inner + sign + after
}
