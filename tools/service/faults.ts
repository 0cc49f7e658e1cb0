import type {ServerResponse} from 'node:http'

export type Faults = {
  /** Waits this long before each answer. */
  latencyMs?: number
  /** Refuses everything with this status, as a gateway does: 401, 502, 503 … */
  status?: number
  /**
   * "drop" hangs up, "hang" stops in the middle of the body, "silent" never answers, "lose" does
   * what was asked and then hangs up.
   */
  connection?: 'drop' | 'hang' | 'silent' | 'lose'
  /** Only these suffer: "Register", "ForYouDetailed" … */
  operations?: string[]
  /** Cuts each stream of chat events after this time. */
  streamLifeMs?: number
  /** Pictures and videos suffer too. */
  media?: boolean
}

export function isAffected({operations}: Faults, body: Buffer): boolean {
  if (!operations) return true
  const [, operation] = /"query":"(?:query|mutation) (\w+)/.exec(body.toString()) ?? []
  return operation !== undefined && operations.includes(operation)
}

/** Plays the faults that are switched on; true if nothing else is to be answered. */
export async function playFaults(
  {latencyMs = 0, status, connection}: Faults,
  response: ServerResponse,
): Promise<boolean> {
  if (latencyMs > 0) await new Promise(resolve => setTimeout(resolve, latencyMs))
  if (connection === 'drop') response.destroy()
  if (connection === 'hang') {
    response.writeHead(200, {'Content-Type': 'application/json'}).write('{"data":')
  }
  if (connection === 'lose') {
    // Where not even a beginning came, browsers themselves ask once more.
    response.end = () => {
      response.write('{', () => response.destroy())
      return response
    }
    return false
  }
  if (connection) return true
  if (status) response.writeHead(status, {'Content-Type': 'text/html'}).end(`<h1>${status}</h1>`)
  return status !== undefined
}
