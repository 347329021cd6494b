import {start} from '@platform/async/start'
import {nextChance} from '@platform/async/untilAnswered'
import {NamedListeners} from '@platform/listeners/NamedListeners'
import {Pauses} from './Pauses'
import {readEvents} from './readEvents'

const CONNECTING = 0
const OPEN = 1
const CLOSED = 2

/** `data` is text, or the ready state for the event "state". */
export type SourceEvent = {
  type: string
  data: string | number
  target: ReconnectingEventSource
}

const FIRST_PAUSE_MS = 1000

/**
 * A stream that tells each change of its ready state as the event "state" and
 * opens again when it is told to, each time after a longer pause while no stream
 * lasts, or as soon as the connection is back.
 */
export class ReconnectingEventSource {
  static readonly OPEN = OPEN
  static readonly CLOSED = CLOSED

  readyState = CLOSED
  private readonly handlers = new NamedListeners<SourceEvent>()
  private stop = () => {}
  private readonly pauses = new Pauses(FIRST_PAUSE_MS)

  constructor(readonly url: string) {
    this.open()
  }

  addEventListener(name: string, handler: (event: SourceEvent) => void): void {
    this.handlers.add(name, handler)
  }

  removeEventListener(
    name: string,
    handler: (event: SourceEvent) => void,
  ): void {
    this.handlers.remove(name, handler)
  }

  reconnect(): void {
    this.stop()
    this.become(CONNECTING)
    const waiting = new AbortController()
    this.stop = () => waiting.abort()
    start(async () => {
      await nextChance(this.pauses.take(), waiting.signal)
      if (!waiting.signal.aborted) this.open()
    })
  }

  close(): void {
    this.stop()
    this.become(CLOSED)
  }

  private open(): void {
    this.become(CONNECTING)
    this.stop = readEvents(this.url, {
      patience: this.pauses.patience,
      onOpen: () => {
        this.pauses.opened()
        this.become(OPEN)
      },
      onEvent: event => {
        // A greeting that nobody asked for says nothing.
        if (this.handlers.names().includes(event.type)) this.pauses.restart()
        this.handlers.tell(event.type, {...event, target: this})
      },
      onEnd: () => this.become(CLOSED),
    })
  }

  private become(state: number): void {
    if (state === this.readyState) return
    this.readyState = state
    this.handlers.tell('state', {type: 'state', data: state, target: this})
  }
}
