import {EventSourceUtil, type EventStream} from './EventSourceUtil'
import type {ServerEvent, StreamFailure} from './readEvents'

type Hearer = {
  /** Only these events are heard. */
  events: readonly string[]
  onEvent: (event: ServerEvent) => void
  onOpen: () => void
  /** The stream that broke may have a successor on its way. */
  onBreak: (failure: StreamFailure, hasSuccessor: boolean) => void
}

/** Opens anew without a gap: what is open is heard until its successor is open too. */
export class SeamlessStream {
  private newest: EventStream | undefined
  private open: EventStream | undefined
  private openedAt = 0

  constructor(private readonly hearer: Hearer) {}

  get isWanted(): boolean {
    return !!this.newest
  }

  /** In milliseconds, since the newest was asked for. */
  get age(): number {
    return Date.now() - this.openedAt
  }

  /** Also when there is nothing to hear. */
  get isHeard(): boolean {
    return this.newest === this.open
  }

  /** Without an address there is none from now on. */
  connect(...address: Parameters<typeof EventSourceUtil.create>): void {
    const source = EventSourceUtil.create(...address)
    if (!source) {
      this.close()
      return
    }
    if (!this.isHeard) this.newest?.close()
    this.newest = source
    this.openedAt = Date.now()

    const {events, onEvent, onOpen, onBreak} = this.hearer
    for (const name of events) source.addEventListener(name, onEvent)
    source.onopen = () => {
      this.open?.close()
      this.open = source
      onOpen()
    }
    source.onerror = failure => {
      if (this.open === source) this.open = undefined
      onBreak(failure, this.newest !== source)
    }
  }

  close(): void {
    this.newest = EventSourceUtil.kill(this.newest)
    this.open = EventSourceUtil.kill(this.open)
  }
}
