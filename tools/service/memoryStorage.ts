import type {KeyValueStorage} from '@/platform/storage'

/** The service forgets everything when it ends. */
export function getStorage(): KeyValueStorage {
  const values = new Map<string, unknown>()
  const read = <Value>(key: string) => values.get(key) as Value | undefined
  return {
    getString: read<string>,
    getBoolean: read<boolean>,
    getNumber: read<number>,
    set: (key, value) => void values.set(key, value),
    remove: key => void values.delete(key),
    getAllKeys: () => [...values.keys()],
  }
}

export const readJson = () => undefined
export const writeJson = () => {}
