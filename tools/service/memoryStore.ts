/** Stands in for the phone's store: the service forgets everything when it ends. */
export function createMMKV() {
  const values = new Map<string, unknown>()
  const read = (key: string) => values.get(key)
  return {
    getString: read,
    getBoolean: read,
    getNumber: read,
    set: (key: string, value: unknown) => void values.set(key, value),
    remove: (key: string) => values.delete(key),
    getAllKeys: () => [...values.keys()],
  }
}
