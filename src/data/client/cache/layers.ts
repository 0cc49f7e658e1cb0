import type {Records, Undo} from './records'

type Layer = {
  readonly mutation: number
  readonly change: () => void
  undo: Undo
}

/** What mutations under way are expected to change, laid over what the service has told. */
export class Layers {
  private layers: Layer[] = []

  constructor(private readonly records: Records) {}

  get isEmpty() {
    return this.layers.length === 0
  }

  add(mutation: number, change: () => void) {
    this.layers.push({mutation, change, undo: this.records.record(change)})
  }

  /**
   * Makes a lasting change beneath the layers, so that none of them takes it away with itself.
   * The layer of a mutation that is settled goes.
   */
  beneath<T>(change: () => T, settled?: number): T {
    for (const {undo} of [...this.layers].reverse()) this.records.takeBack(undo)
    const gone = this.layers.findIndex(({mutation}) => mutation === settled)
    this.layers = this.layers.filter((_, i) => i !== gone)
    const result = change()
    for (const layer of this.layers) layer.undo = this.records.record(layer.change)
    return result
  }
}
