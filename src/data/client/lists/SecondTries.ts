import {awaitNetwork} from '@/platform/connection/network'
import {MORE_TRIES_AFTER_MS} from './persistently'

/** When to ask again for what has failed: once the network is back, or a little later and by itself. */
export class SecondTries {
  private timer: ReturnType<typeof setTimeout> | undefined
  private count = 0
  /** Since the last question: one that was lost with the network may fail only after its return. */
  private networkReturn = new Promise<void>(() => {})

  watchNetwork() {
    this.networkReturn = awaitNetwork()
  }

  onNetworkReturn(tryAgain: () => void) {
    void this.networkReturn.then(tryAgain)
  }

  /** Only a few times, until somebody asks for more. */
  later(tryAgain: () => void) {
    const delay = MORE_TRIES_AFTER_MS[this.count]
    if (delay === undefined) return
    this.count++
    clearTimeout(this.timer)
    this.timer = setTimeout(tryAgain, delay)
  }

  startAnew() {
    this.stop()
    this.count = 0
  }

  stop() {
    clearTimeout(this.timer)
  }
}
