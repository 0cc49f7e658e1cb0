import {parseInline, parseNoteMarkdown} from './noteMarkdown'

/** One line for each block, with the list items in brackets. */
const outline = (markdown: string) =>
  parseNoteMarkdown(markdown).map(block => {
    if (block.kind === 'list') {
      const items = block.items.map(runs => runs.map(({text}) => text).join(''))
      return `${block.isOrdered ? 'ordered' : 'bullets'} [${items.join('|')}]`
    }
    const text = block.runs.map(run => run.text).join('')
    return `${block.kind === 'heading' ? block.level : 'text'} ${text}`
  })

it.each([
  ['# A\n###### B', ['h1 A', 'h2 B']],
  ['  ## A', ['h2 A']],
  ['#\n#A\n####### C', ['text #\n#A\n####### C']],
  ['1) a\n\n3. b', ['ordered [a|b]']],
  ['- a\n1. b\n* c\n  + d', ['bullets [a]', 'ordered [b]', 'bullets [c|d]']],
  ['above\n- a\nbelow', ['text above', 'bullets [a]', 'text below']],
  ['one\r\ntwo\r\rthree', ['text one\ntwo', 'text three']],
  [' \n\n', []],
])('reads %j', (markdown, blocks) => {
  expect(outline(markdown)).toEqual(blocks)
})

it.each([
  ['**hot** and *cold*', ['strong:hot', ' and ', 'emphasis:cold']],
  ['snake_case_name', ['snake', 'emphasis:case', 'name']],
  ['a [site](https://kiln.example) ![alt](x.png)', ['a site !alt']],
  ['[[a]() [b] [site](https://kiln.example)', ['[[a]() [b] site']],
  ['5 * 3', ['5 * 3']],
  ['', ['']],
])('finds the marks in %j', (markdown, runs) => {
  expect(parseInline(markdown).map(({mark, text}) => (mark ? `${mark}:${text}` : text))).toEqual(
    runs,
  )
})

it('is not held up by a million brackets', () => {
  const brackets = '['.repeat(1_000_000)
  expect(parseInline(brackets)[0]?.text).toHaveLength(brackets.length)
})
