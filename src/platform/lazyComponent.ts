import {type ComponentType, lazy} from 'react'
import {awaitNetwork} from './connection/network'

/**
 * For what few users need and browsers should not load at the start:
 * `const Poster = lazyComponent(async () => (await import('./Poster')).Poster)`
 */
export function lazyComponent<Props extends object>(
  importComponent: () => Promise<ComponentType<Props>>,
) {
  async function load() {
    try {
      return {default: await importComponent()}
    } catch (error) {
      // To fail would take down the whole app. So whatever stands in for it stays.
      console.warn(error)
      await awaitNetwork()
      return load()
    }
  }
  return lazy(load)
}
