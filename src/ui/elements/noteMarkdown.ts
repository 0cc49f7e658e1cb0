export type NoteRun = {text: string; mark?: 'strong' | 'emphasis'}

export type NoteBlock =
  | {kind: 'paragraph'; runs: NoteRun[]}
  | {kind: 'heading'; level: 'h1' | 'h2'; runs: NoteRun[]}
  | {kind: 'list'; isOrdered: boolean; items: NoteRun[][]}

const HEADING = /^(#{1,6})\s+(.*)$/
const BULLET = /^\s*[-*+]\s+(.*)$/
const NUMBER = /^\s*\d+[.)]\s+(.*)$/

/** Reads the few marks that people set in notes; everything else stays text. */
export function parseNoteMarkdown(markdown: string): NoteBlock[] {
  const blocks: NoteBlock[] = []
  let openLines: string[] = []

  function endParagraph() {
    if (openLines.length > 0) {
      blocks.push({kind: 'paragraph', runs: parseInline(openLines.join('\n'))})
    }
    openLines = []
  }

  function addListItem(text: string, isOrdered: boolean) {
    const item = parseInline(text)
    const last = blocks.at(-1)
    if (last?.kind === 'list' && last.isOrdered === isOrdered) last.items.push(item)
    else blocks.push({kind: 'list', isOrdered, items: [item]})
  }

  for (const line of markdown.split(/\r\n?|\n/)) {
    const text = line.trim()
    const heading = HEADING.exec(text)
    const listItem = BULLET.exec(line.trimEnd()) ?? NUMBER.exec(line.trimEnd())

    if (text && !heading && !listItem) {
      openLines.push(text)
      continue
    }
    endParagraph()
    if (heading) {
      const [, hashes = '', title = ''] = heading
      blocks.push({
        kind: 'heading',
        level: hashes.length === 1 ? 'h1' : 'h2',
        runs: parseInline(title),
      })
    } else if (listItem) {
      addListItem(listItem[1] ?? '', NUMBER.test(line))
    }
  }
  endParagraph()
  return blocks
}

/** One line for each paragraph, heading and list item. */
export function plainNoteText(markdown: string): string {
  return parseNoteMarkdown(markdown)
    .flatMap(block => (block.kind === 'list' ? block.items : [block.runs]))
    .map(runs => runs.map(({text}) => text).join(''))
    .join('\n')
}

const MARKED = /\*\*(.+?)\*\*|__(.+?)__|\*(.+?)\*|_(.+?)_/g

export function parseInline(markdown: string): NoteRun[] {
  const text = withoutTargets(markdown)
  const runs: NoteRun[] = []
  let end = 0

  for (const match of text.matchAll(MARKED)) {
    const [marked, starred, underscored, slanted, sloped] = match
    if (match.index > end) runs.push({text: text.slice(end, match.index)})
    const strong = starred ?? underscored
    runs.push(
      strong === undefined
        ? {text: slanted ?? sloped ?? '', mark: 'emphasis'}
        : {text: strong, mark: 'strong'},
    )
    end = match.index + marked.length
  }

  if (end < text.length || runs.length === 0) runs.push({text: text.slice(end)})
  return runs
}

/**
 * Links keep their labels only. A pattern would look through all the rest from every bracket, and a
 * note of nothing but brackets would keep the phone busy for seconds.
 */
function withoutTargets(text: string): string {
  let labelled = ''
  let taken = 0
  let open = text.indexOf('[')
  while (open !== -1) {
    const close = text.indexOf(']', open + 1)
    if (close === -1) break
    const isLink = close > open + 1 && text[close + 1] === '(' && text[close + 2] !== ')'
    const end = isLink ? text.indexOf(')', close + 2) : close
    if (end === -1) break
    if (isLink) {
      labelled += text.slice(taken, open) + text.slice(open + 1, close)
      taken = end + 1
    }
    open = text.indexOf('[', end + 1)
  }
  return labelled + text.slice(taken)
}
