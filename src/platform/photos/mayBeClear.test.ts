import {mayBeClear, TELLING_BYTES} from './mayBeClear'

const png = (colors: string) => `\x89PNG\r\n\x1a\n\0\0\0\rIHDR\0\0\x04\x38\0\0\x09\x60\x08${colors}`
const webp = (kind: string) => `RIFF\x24\x10\0\0WEBP${kind}`

it.each([
  ['a screenshot', png('\x02'), false],
  ['a sticker', png('\x06'), true],
  ['a logo of few colors', png('\x03'), true],
  ['a photo from the web', webp('VP8 \x18\x10\0\0\x30\x01\0\x9d\x01\x2a'), false],
  ['one with a color profile', webp('VP8X\x0a\0\0\0\x20\0\0\0\xff\x03'), false],
  ['a sticker from the web', webp('VP8X\x0a\0\0\0\x10\0\0\0\xff\x03'), true],
  [
    'a photo of the camera',
    '\xff\xd8\xff\xe1\x4a\x10Exif\0\0MM\0\x2a\0\0\0\x08\0\x0b\x01\0\0\x04',
    false,
  ],
])('knows whether %s may let see through', (_which, file, isClear) => {
  const bytes = Uint8Array.from(file, letter => letter.charCodeAt(0))
  expect(mayBeClear(bytes.slice(0, TELLING_BYTES))).toBe(isClear)
})
