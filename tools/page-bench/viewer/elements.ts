import type {ElementDetails} from '@/data/repositories/records/elements'

const COUNT = 1_500
const SHAPES = [0.8, 1, 0.56, 1.6, 0.75]
const CAPTION =
  'a narrow <n>stairwell</n> painted deep green, with a single <n>brass lamp</n> and a runner of worn wool'

/** Every third has several pictures. Every address is another picture, as in a feed. */
export const elements = Array.from({length: COUNT}, (_, index): ElementDetails => ({
  id: `element-${index}`,
  images: (index % 3 === 1 ? [0, 1, 2, 3] : [0]).map(page => picture(index, page)),
  aspectRatio: SHAPES[index % SHAPES.length] ?? 1,
  isVideo: false,
  saved: false,
  connections: {avatars: [], count: 1 + index},
  caption: `Number ${index}: ${CAPTION}`,
}))

function picture(index: number, page: number) {
  const name = `mock-${((index + page) % 8) + 1}.jpg?n=${index}.${page}`
  return {uri: `${window.location.origin}/pictures/${name}`}
}
