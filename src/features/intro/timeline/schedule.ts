/** Plays every beat at its time. The function it gives cancels those still to come. */
export function schedule(beats: readonly (readonly [atMs: number, play: () => void])[]) {
  const timers = beats.map(([atMs, play]) => setTimeout(play, atMs))
  return () => timers.forEach(clearTimeout)
}
