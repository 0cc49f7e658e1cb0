import {convertSupportedHtmlToMarkdown} from './convertSupportedHtmlToMarkdown'
import {withRareCharacters} from './withRareCharacters'

it('gives back the characters that were typed', () => {
  const text = '𠮷野家 😀'
  const html = '<p>&#68535;&#37326;&#23478; &#128512;</p>'
  expect(convertSupportedHtmlToMarkdown(withRareCharacters(html, text))).toBe(text)
})
