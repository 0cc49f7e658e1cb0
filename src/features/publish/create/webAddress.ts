const SCHEME = /^https?:\/\//i
const ADDRESS = /^(https?:\/\/)?([\w-]+\.)+[a-z]{2,}(\/\S*)?$/i

/** With its scheme; null for what is no address of a page. */
export function toWebAddress(typed: string): string | null {
  const address = typed.trim()
  if (!ADDRESS.test(address)) return null
  return SCHEME.test(address) ? address : `https://${address}`
}
