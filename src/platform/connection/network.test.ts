import {NetworkStateType, type NetworkState} from 'expo-network'
import {awaitNetwork} from './network'

const mockListeners = new Set<(state: NetworkState) => void>()
jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  getNetworkStateAsync: async () => ({isConnected: true, type: 'WIFI'}),
  addNetworkStateListener(listener: (state: NetworkState) => void) {
    mockListeners.add(listener)
    return {remove: () => mockListeners.delete(listener)}
  },
}))

const {WIFI, CELLULAR, NONE} = NetworkStateType

it.each([
  ['the same network is stronger now', [WIFI, WIFI], false],
  ['the network is gone', [NONE], false],
  ['the network is back', [NONE, WIFI], true],
  ['another one has taken over', [CELLULAR], true],
])('knows whether it is worth trying again when %s', async (_, types, isWorthIt) => {
  const onReturn = jest.fn()
  void awaitNetwork().then(onReturn)
  await Promise.resolve()
  for (const type of types) {
    for (const tell of mockListeners) tell({type, isConnected: type !== NONE})
  }
  await Promise.resolve()
  expect(onReturn).toHaveBeenCalledTimes(isWorthIt ? 1 : 0)

  for (const type of [NONE, WIFI]) {
    for (const tell of mockListeners) tell({type, isConnected: type !== NONE})
  }
})
