import {getCollapsedText} from './collapsedText'

it('leaves room for the suffix, and ends with a letter', () => {
  const lines = ['Found by the sea, ', 'and kept in a box ', 'under the bed']

  expect(getCollapsedText(lines.join(''), lines, 2, ' ... more')).toBe('Found by the sea, and k')
  expect(getCollapsedText(lines.join(''), lines, 1, ' ...')).toBe('Found by t')
  expect(getCollapsedText('By the sea', ['By the', ' sea'], 1, ' ... more')).toBe('')
})
