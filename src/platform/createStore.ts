import {useSyncExternalStore} from 'react'

type Change<State> = Partial<State> | ((state: State) => Partial<State>)

type StoreAccess<State> = {
  getState: () => State
  /** Merges the change into a new state and tells every listener at once. */
  setState: (change: Change<State>) => void
  subscribe: (listener: () => void) => () => void
}

export type StoreHook<State> = StoreAccess<State> & {
  /** The selector must give the same value while the state is the same: a field, never a new list. */
  <Slice>(selector: (state: State) => Slice): Slice
}

/** A store that many screens share. Its actions live in the state, beside the data. */
export function createStore<State extends object>(
  initialize: (access: StoreAccess<State>) => State,
): StoreHook<State> {
  const listeners = new Set<() => void>()
  let state: State

  const access: StoreAccess<State> = {
    getState: () => state,
    setState(change) {
      state = {...state, ...(typeof change === 'function' ? change(state) : change)}
      for (const listener of listeners) listener()
    },
    subscribe(listener) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
  state = initialize(access)

  function useStore<Slice>(selector: (state: State) => Slice): Slice {
    const getSlice = () => selector(state)
    return useSyncExternalStore(access.subscribe, getSlice, getSlice)
  }
  return Object.assign(useStore, access)
}
