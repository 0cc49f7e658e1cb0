import {activeTopicQuery, replaceTopicQuery, topicsIn} from './topicWords'

it.each([
  ['in progress', 'by the #sea', 'sea'],
  ['as yet empty', 'by the #', ''],
  ['behind another topic', '#sand#sea', 'sea'],
  ['finished by a space', 'by the #sea ', null],
  ['finished by an ideographic space', '看#海边\u3000', null],
  ['not begun', 'by the sea', null],
  ['turned into a mention', '#sea@wren', null],
  ['of 30 characters', `#${'🌊'.repeat(30)}`, '🌊'.repeat(30)],
  ['of 31 characters', `#${'🌊'.repeat(31)}`, null],
])('tells the topic before the cursor: %s', (_which, text, query) => {
  expect(activeTopicQuery(text, text.length)).toBe(query)
  expect(activeTopicQuery(text, 1000)).toBe(query)
})

it('reads only what stands before the cursor', () => {
  expect(activeTopicQuery('#seaside', 4)).toBe('sea')
  expect(activeTopicQuery('#seaside', 0)).toBeNull()
})

it.each([
  ['at its end', 'by the #se', 10, 'by the #seaside |'],
  ['in its middle', 'the #seas now', 8, 'the #seaside |s now'],
  ['nowhere', 'the sea', 3, 'the| sea'],
])('replaces the topic with the cursor %s', (_where, body, caret, expected) => {
  const after = replaceTopicQuery(body, caret, 'seaside')
  expect(`${after.body.slice(0, after.caret)}|${after.body.slice(after.caret)}`).toBe(expected)
})

it('finds the topics that a text has already', () => {
  expect(topicsIn('At the #Sea, with#friends @wren #')).toEqual(['sea,', 'friends'])
  expect(topicsIn(`#${'a'.repeat(31)}`)).toEqual(['a'.repeat(30)])
})
