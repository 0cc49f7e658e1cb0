import type {KeyValueStorage} from '@/platform/storage'
import {raceProbes, type Probe} from './raceProbes'

type PoolOptions = {
  name: string
  /** In the order of preference. */
  urls: readonly string[]
  probe: Probe
  /** Remembers the choice for the next start. */
  storage?: KeyValueStorage
  now?: () => number
  probeTimeoutMs?: number
  staggerMs?: number
  /** So many failures in a row start a race. */
  failureThreshold?: number
  badForMs?: number
}

/** Interchangeable endpoints with one current choice, which moves on when it keeps failing. */
export class EndpointPool {
  private readonly options: Required<Omit<PoolOptions, 'storage'>> & Pick<PoolOptions, 'storage'>
  private readonly urls: readonly string[]
  private readonly storageKey: string
  private readonly badUntil = new Map<string, number>()
  private readonly listeners = new Set<(url: string) => void>()
  private currentUrl: string
  private failures = 0
  private racing: Promise<string | undefined> | undefined

  constructor(options: PoolOptions) {
    this.options = {
      now: Date.now,
      probeTimeoutMs: 3_000,
      staggerMs: 300,
      failureThreshold: 3,
      badForMs: 300_000,
      ...options,
    }
    this.urls = normalize(options.urls)
    const [primary] = this.urls
    if (primary === undefined) throw new Error(`地址池 ${options.name} 是空的`)

    this.storageKey = `endpoint.${options.name}`
    const stored = options.storage?.getString(this.storageKey)
    this.currentUrl = this.urls.find(url => url === stored) ?? primary
  }

  get current(): string {
    return this.currentUrl
  }

  get primary(): string {
    return this.urls[0]!
  }

  get canSwitch(): boolean {
    return this.urls.length > 1
  }

  get all(): readonly string[] {
    return this.urls
  }

  /** How a race tries them: the current one first, those that failed lately last. */
  get order(): string[] {
    const now = this.options.now()
    const isBad = (url: string) => (this.badUntil.get(url) ?? 0) > now
    const others = this.urls.filter(url => url !== this.currentUrl)
    const candidates = [this.currentUrl, ...others]
    return [...candidates.filter(url => !isBad(url)), ...this.urls.filter(isBad)]
  }

  /** Resolves when the running race, if any, is over. */
  get settled(): Promise<void> {
    return Promise.resolve(this.racing).then(() => {})
  }

  subscribe(listener: (url: string) => void): () => void {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  switchTo(url: string) {
    this.failures = 0
    if (url === this.currentUrl) return
    this.currentUrl = url
    this.options.storage?.set(this.storageKey, url)
    for (const listener of this.listeners) listener(url)
  }

  reportSuccess(url: string) {
    if (url === this.currentUrl) this.failures = 0
  }

  reportFailure(url: string) {
    if (!this.canSwitch || url !== this.currentUrl) return
    this.failures += 1
    if (this.failures < this.options.failureThreshold) return

    this.failures = 0
    this.badUntil.set(url, this.options.now() + this.options.badForMs)
    void this.race()
  }

  /** Switches to the first healthy endpoint; with none, everything stays as it is. */
  race(): Promise<string | undefined> {
    if (!this.canSwitch) return Promise.resolve(this.currentUrl)
    this.racing ??= this.runRace().finally(() => {
      this.racing = undefined
    })
    return this.racing
  }

  private async runRace(): Promise<string | undefined> {
    const winner = await raceProbes(this.order, this.options.probe, this.options)
    if (winner !== undefined) {
      this.badUntil.delete(winner)
      this.switchTo(winner)
    }
    return winner
  }
}

function normalize(urls: readonly string[]): string[] {
  const trimmed = urls.map(url => url.trim().replace(/\/+$/, ''))
  return [...new Set(trimmed)].filter(url => url !== '')
}
