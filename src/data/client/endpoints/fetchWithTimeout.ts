import {API_TIMEOUT_MS} from '@/platform/config'

class RequestTimeoutError extends Error {
  override readonly name = 'TimeoutError'

  constructor(timeoutMs: number) {
    super(`Request timed out after ${timeoutMs}ms`)
  }
}

/**
 * Resolves once the whole answer is there, as text. A body that stalls times out as well, but has as
 * long again as the answer's beginning.
 */
export async function fetchWithTimeout(
  url: string,
  {signal, ...init}: RequestInit = {},
  timeoutMs = API_TIMEOUT_MS,
): Promise<Response> {
  const request = new AbortController()
  const abort = () => request.abort()
  if (signal?.aborted) abort()
  signal?.addEventListener('abort', abort)

  let timer: ReturnType<typeof setTimeout> | undefined
  let startTimer = () => {}
  const expiry = new Promise<never>((_, reject) => {
    startTimer = () => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        reject(new RequestTimeoutError(timeoutMs))
        abort()
      }, timeoutMs)
    }
  })

  try {
    startTimer()
    const answer = fetchWhole(url, {...init, signal: request.signal}, startTimer)
    return await Promise.race([answer, expiry])
  } finally {
    clearTimeout(timer)
    signal?.removeEventListener('abort', abort)
  }
}

async function fetchWhole(url: string, init: RequestInit, onBegin: () => void): Promise<Response> {
  const response = await fetch(url, init)
  onBegin()
  const {status, statusText, headers} = response
  const text = await response.text()
  // A status such as 204 allows no body, not even an empty one.
  return new Response(text || null, {status, statusText, headers})
}
