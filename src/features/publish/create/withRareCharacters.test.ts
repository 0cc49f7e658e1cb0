import {convertSupportedHtmlToMarkdown} from './convertSupportedHtmlToMarkdown'
import {withRareCharacters} from './withRareCharacters'

it.each([
  ['𠮷野家 😀', '<p>&#68535;&#37326;&#23478; &#128512;</p>'],
  ['🏴󠁧󠁢󠁷󠁬󠁳󠁿', '<p>&#127988;&#852071;&#852066;&#852087;&#852076;&#852083;&#852095;</p>'],
])('gives back the characters that were typed: %s', (text, html) => {
  expect(convertSupportedHtmlToMarkdown(withRareCharacters(html, text))).toBe(text)
})
