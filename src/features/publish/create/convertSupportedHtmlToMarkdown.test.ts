import {convertSupportedHtmlToMarkdown} from './convertSupportedHtmlToMarkdown'

it.each([
  ['<p>A</p><p>B</p>', 'A\n\nB'],
  ['<p>A<br/>B</p><p></p><p></p><p>C</p>', 'A\nB\n\nC'],
  ['<p>A</p><ul>\n<li>X</li>\n<li> Y </li>\n</ul><p>B</p>', 'A\n\n- X\n- Y\n\nB'],
  ['<h1><b>T</b></h1><h2>U</h2><P>v</P>', '# **T**\n\n## U\n\nv'],
  ['<b><i>X</i></b> <i><b>Y</b></i>', '***X*** ***Y***'],
  ['<ol><li>A</li><li>B</li></ol>', 'AB'],
  // Blanks that were typed within a mark.
  [
    '<p>plain <b>bold </b><i>slanted</i><b> </b>end <u>under </u>line</p>',
    'plain **bold** *slanted* end under line',
  ],
  // What people type is text, even if it looks like markup.
  ['<p>x&lt;3 and y&gt;2 &lt;b&gt;</p>', 'x<3 and y>2 <b>'],
  [
    '<p>&amp;lt; fish &AMP; chips&nbsp;&#65;&#x42; &#1114112;</p>',
    '&lt; fish & chips AB &#1114112;',
  ],
  ['<html><br></html>', ''],
  [undefined, ''],
])('writes %j as %j', (html, markdown) => {
  expect(convertSupportedHtmlToMarkdown(html)).toBe(markdown)
})
