export type Probe = (url: string, signal: AbortSignal) => Promise<boolean>

export type ProbeTimes = {
  /** How long a probe may take. */
  probeTimeoutMs: number
  /** The head start of the first candidate; the others start together. */
  staggerMs: number
}

/** Resolves with the first candidate that answers healthy, or with nothing. */
export function raceProbes(
  candidates: readonly string[],
  probe: Probe,
  {probeTimeoutMs, staggerMs}: ProbeTimes,
): Promise<string | undefined> {
  const race = new AbortController()

  const winner = new Promise<string | undefined>(resolve => {
    const runs = candidates.map(async (url, index) => {
      if (index > 0) await pause(staggerMs, race.signal)
      if (await isHealthy(url, probe, probeTimeoutMs, race.signal)) resolve(url)
    })
    void Promise.all(runs).then(() => resolve(undefined))
  })
  return winner.finally(() => race.abort())
}

async function isHealthy(url: string, probe: Probe, timeoutMs: number, race: AbortSignal) {
  const attempt = new AbortController()
  const abort = () => attempt.abort()
  race.addEventListener('abort', abort)
  const timer = setTimeout(abort, timeoutMs)
  const aborted = new Promise<boolean>(resolve => {
    attempt.signal.addEventListener('abort', () => resolve(false))
  })

  try {
    return await Promise.race([probe(url, attempt.signal), aborted])
  } catch {
    return false
  } finally {
    clearTimeout(timer)
    race.removeEventListener('abort', abort)
  }
}

/** Never ends if the signal comes first. */
function pause(milliseconds: number, signal: AbortSignal): Promise<void> {
  return new Promise(resolve => {
    const timer = setTimeout(resolve, milliseconds)
    signal.addEventListener('abort', () => clearTimeout(timer))
  })
}
