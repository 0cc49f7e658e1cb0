import {API_TIMEOUT_MS} from '@/platform/config'

class RequestTimeoutError extends Error {
  override readonly name = 'TimeoutError'

  constructor(timeoutMs: number) {
    super(`Request timed out after ${timeoutMs}ms`)
  }
}

/** Resolves once the whole answer is there, as text: a body that stalls times out as well. */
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
  const expiry = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new RequestTimeoutError(timeoutMs))
      abort()
    }, timeoutMs)
  })

  try {
    return await Promise.race([fetchWhole(url, {...init, signal: request.signal}), expiry])
  } finally {
    clearTimeout(timer)
    signal?.removeEventListener('abort', abort)
  }
}

async function fetchWhole(url: string, init: RequestInit): Promise<Response> {
  const response = await fetch(url, init)
  const {status, statusText, headers} = response
  const text = await response.text()
  // A status such as 204 allows no body, not even an empty one.
  return new Response(text || null, {status, statusText, headers})
}
