import {getCollapsedText} from './collapsedText'

/** Each letter is 10 wide, and a line has room for 20. */
function fold(text: string, numberOfLines: number, suffix: string) {
  const lines = text.split(/(?<=[|\n])/).map(line => line.replace('|', ''))
  const measured = lines.map(line => ({text: line, width: line.trimEnd().length * 10}))
  return getCollapsedText(measured, 200, numberOfLines, suffix)
}

it('leaves room for the suffix, and ends with a letter', () => {
  const text = 'Found by the sea, |and kept in a box |under the bed'

  expect(fold(text, 2, ' ... more')).toBe('Found by the sea, and k')
  expect(fold(text, 1, ' ...')).toBe('Found by t')
  expect(fold('By the| sea', 1, ' ... more')).toBe('')
  expect(fold('Flowers 🌸🌸🌸🌸🌸🌸🌸🌸|and more', 1, ' ... more')).toBe('Flowers 🌸')
})

it('keeps the short end of a paragraph, behind which the suffix has room', () => {
  expect(fold('Painter.\nLondon\nLetters by hand', 1, ' ...')).toBe('Painter')
  expect(fold('All that is quiet.\n\nAnd more', 2, ' ... more')).toBe('All that is quiet')
  expect(fold('By the sea, \nand further', 1, ' ... more')).toBe('By the se')
})
