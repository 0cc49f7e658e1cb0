import {createMMKV, type MMKV} from 'react-native-mmkv'

/** A named key-value namespace that outlives the app's process. No call ever fails. */
export type KeyValueStorage = {
  getString: (key: string) => string | undefined
  getBoolean: (key: string) => boolean | undefined
  getNumber: (key: string) => number | undefined
  set: (key: string, value: string | boolean | number) => void
  remove: (key: string) => void
  getAllKeys: () => string[]
}

const openNamespaces = new Map<string, KeyValueStorage>()

export function getStorage(id: string): KeyValueStorage {
  const open = openNamespaces.get(id)
  if (open) return open

  const storage = openStorage(id)
  openNamespaces.set(id, storage)
  return storage
}

function openStorage(id: string): KeyValueStorage {
  const instance = attempt(() => createMMKV({id}), undefined)
  return instance ? guard(instance) : doNothing
}

function guard(instance: MMKV): KeyValueStorage {
  return {
    getString: key => attempt(() => instance.getString(key), undefined),
    getBoolean: key => attempt(() => instance.getBoolean(key), undefined),
    getNumber: key => attempt(() => instance.getNumber(key), undefined),
    set: (key, value) => attempt(() => instance.set(key, value), undefined),
    remove: key => void attempt(() => instance.remove(key), false),
    getAllKeys: () => attempt(() => instance.getAllKeys(), []),
  }
}

/** Stands in where the phone cannot open its store: the app goes on with defaults. */
const doNothing: KeyValueStorage = {
  getString: () => undefined,
  getBoolean: () => undefined,
  getNumber: () => undefined,
  set: () => {},
  remove: () => {},
  getAllKeys: () => [],
}

/** The value is whatever was stored, maybe by an earlier version: check it before use. */
export function readJson(storage: KeyValueStorage, key: string): unknown {
  const text = storage.getString(key)
  return text === undefined ? undefined : attempt(() => JSON.parse(text), undefined)
}

export function writeJson(storage: KeyValueStorage, key: string, value: unknown) {
  attempt(() => storage.set(key, JSON.stringify(value)), undefined)
}

function attempt<Result>(call: () => Result, otherwise: Result): Result {
  try {
    return call()
  } catch {
    return otherwise
  }
}
