import {barHeight, formatNumber, linesOf, shortDate} from './metrics'

it.each([
  ['the best day fills the chart', 42, 42, 120],
  ['half as much is half as high', 21, 42, 60],
  ['very little still shows', 1, 5000, 3],
  ['nothing is a line', 0, 42, 1],
  ['nothing at all is a line, too', 0, 0, 1],
])('%s', (_name, count, highest, height) => {
  expect(barHeight(count, highest)).toBe(height)
})

it('writes dates and numbers in short, and numbers plainly where a language is unknown', () => {
  expect(shortDate('2024-05-17')).toBe('05/17')
  expect(formatNumber(1234, 'de')).toBe('1.234')
  expect(formatNumber(1234, 'no language')).toBe('1234')
})

it.each([
  ['Collection follows', ['Collection', 'follows']],
  ['Sammlungs-Follower', ['Sammlungs-', 'Follower']],
  ['Seguidores de colecciones', ['Seguidores de', 'colecciones']],
  ['コレクションのフォロー', ['コレクションの', 'フォロー']],
  ['Visualizaciones', ['Visualizaciones']],
  ['Lượt xem', ['Lượt xem']],
])('parts "%s" between its words', (label, lines) => {
  expect(linesOf(label)).toEqual(lines)
})
