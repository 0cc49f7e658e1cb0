import {frames, grid, mocks, slides, stack} from './pictures'

export type MockSeed = {
  image: number
  w: number
  h: number
  accent: string
  mediaCount?: number
  link?: {url: string; articleTitle?: string}
}

/** The pictures that every element of the mock world shows, in a fixed order. */
export const SEEDS: MockSeed[] = [
  {image: slides[0], w: 452, h: 628, accent: '#938c67'},
  {image: mocks[0], w: 438, h: 584, accent: '#522d1e'},
  {image: grid[0], w: 333, h: 416, accent: '#645e54', mediaCount: 7},
  {
    image: mocks[1],
    w: 400,
    h: 348,
    accent: '#534231',
    link: {
      url: 'https://journal.example/rooms/the-quiet-corner',
      articleTitle: 'The Quiet Corner: Furnishing With Less',
    },
  },
  {image: stack[0], w: 282, h: 352, accent: '#907a67'},
  {image: mocks[2], w: 421, h: 528, accent: '#766a5d', mediaCount: 3},
  {image: slides[1], w: 452, h: 628, accent: '#9d9b90'},
  {image: mocks[3], w: 479, h: 417, accent: '#46525b'},
  {image: grid[1], w: 333, h: 416, accent: '#515463'},
  {image: mocks[4], w: 257, h: 365, accent: '#b4b3a5', mediaCount: 6},
  {image: stack[2], w: 378, h: 470, accent: '#968575', mediaCount: 2},
  {
    image: mocks[5],
    w: 257,
    h: 247,
    accent: '#976d52',
    link: {url: 'https://studio-notes.example/2024/objects-in-clay'},
  },
  {image: slides[2], w: 516, h: 628, accent: '#a7a5a8', mediaCount: 8},
  {image: grid[2], w: 333, h: 416, accent: '#cdcfc5', mediaCount: 4},
  {image: mocks[6], w: 300, h: 190, accent: '#aca596'},
  {image: grid[3], w: 333, h: 416, accent: '#413229'},
  {image: stack[1], w: 152, h: 188, accent: '#95442c'},
  {image: mocks[7], w: 145, h: 107, accent: '#88795a'},
]

const FRAMES: MockSeed[] = [
  {image: frames.hero, w: 786, h: 1704, accent: '#9c9588'},
  {image: frames.flash3, w: 786, h: 1704, accent: '#9b9998'},
  {image: frames.flash4, w: 393, h: 852, accent: '#90432c'},
  {image: frames.flash8, w: 786, h: 1704, accent: '#3e402c'},
  {image: frames.flash9, w: 786, h: 1704, accent: '#50402e'},
  {image: frames.flash12, w: 786, h: 1704, accent: '#4a5d3c'},
]

export const SEED_POOL = [...SEEDS, ...FRAMES]

/** Any whole number picks a seed: counting starts again at the end of the pool. */
export function seedFrom(seeds: readonly MockSeed[], position: number): MockSeed {
  const seed = seeds[position % seeds.length]
  if (!seed) throw new Error(`mock: no seed at ${position}`)
  return seed
}

type SeedFlags = {nsfw?: 'SUGGESTIVE' | 'EXPLICIT'; aiGenerated?: true}

/** By picture, so that a flagged picture is flagged wherever it shows up. */
export const SEED_FLAGS = new Map<number, SeedFlags>([
  [mocks[3], {nsfw: 'SUGGESTIVE'}],
  [mocks[6], {nsfw: 'EXPLICIT'}],
  [mocks[5], {aiGenerated: true}],
])
