import type {ServerResponse} from 'node:http'

export type StreamKind = 'contest' | 'group' | 'clientBackend' | 'updates'

type Listener = {
  kind: StreamKind
  interests: string[]
  response: ServerResponse
}

export type StreamEvent = {
  kind: StreamKind
  event: string
  data: unknown
  /** Only listeners with this interest hear it; without one, all do. */
  interest?: string
}

export type StreamPorts = Partial<Record<StreamKind, number>>

/** Live events to everybody who listens. */
export class Streams {
  /** Where they are served apart from everything else. */
  ports: StreamPorts = {}
  private readonly listeners = new Set<Listener>()
  private timer: NodeJS.Timeout | undefined
  private isBeating = true
  private beatMs = 30_000

  open(listener: Listener): void {
    // Gone while the request waited: nothing would ever end its stream.
    if (listener.response.destroyed) return
    this.listeners.add(listener)
    listener.response.on('close', () => this.listeners.delete(listener))
    if (listener.kind === 'contest') {
      write(listener, 'config', [{heartbeat: this.beatMs}])
      if (this.isBeating) write(listener, 'heartbeat', {})
    }
    this.timer ??= this.startBeating()
  }

  publish({kind, event, data, interest}: StreamEvent): number {
    const hearing = [...this.listeners].filter(
      listener =>
        listener.kind === kind &&
        (!interest ||
          listener.interests.length === 0 ||
          listener.interests.includes(interest)),
    )
    for (const listener of hearing) write(listener, event, data)
    return hearing.length
  }

  /** A stream that falls silent is how the app notices a dead connection. */
  setHeartbeat({isBeating, everyMs}: {isBeating?: boolean; everyMs?: number}) {
    this.isBeating = isBeating ?? this.isBeating
    this.beatMs = everyMs ?? this.beatMs
    clearInterval(this.timer)
    this.timer = this.startBeating()
  }

  /** The connections break; the app may open new ones at once. */
  dropAll(): void {
    for (const {response} of this.listeners) response.destroy()
  }

  listening() {
    return [...this.listeners].map(({kind, interests}) => ({kind, interests}))
  }

  close(): void {
    clearInterval(this.timer)
    this.timer = undefined
    this.dropAll()
  }

  private startBeating() {
    const timer = setInterval(() => {
      if (!this.isBeating) return
      this.publish({kind: 'contest', event: 'heartbeat', data: {}})
    }, this.beatMs)
    return timer.unref()
  }
}

function write({response}: Listener, event: string, data: unknown): void {
  response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`)
}
