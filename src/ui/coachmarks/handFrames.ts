import hands from './hands.json'

const STEPS = 13
const NUMBERS = /-?\d+(\.\d+)?/g

/** Outlines of a hand, from the raised finger to the pressed one. */
export const handFrames = Array.from({length: STEPS}, (_, step) =>
  blend(hands.raised, hands.pressed, step / (STEPS - 1)),
)

/** Both outlines have the same commands, so that each number has its partner. */
function blend(from: string, to: string, share: number): string {
  const targets = to.match(NUMBERS) ?? []
  let position = 0
  return from.replace(NUMBERS, text => {
    const start = Number(text)
    const target = Number(targets[position++])
    return String(Number((start + (target - start) * share).toFixed(3)))
  })
}
