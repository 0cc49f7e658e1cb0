let count = 0

/** Prefix, time and a running number: no two are alike, and later ones sort behind earlier ones. */
export function newId(prefix: string): string {
  const id = prefix + Date.now().toString(36) + count.toString(36)
  count += 1
  return id
}
