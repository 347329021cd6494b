import {NamedListeners} from '@platform/listeners/NamedListeners'
import {readEvents, type ServerEvent, type StreamFailure} from './readEvents'

type StreamOptions = {
  /** Reads "Bearer …" already. */
  bearerToken: string
  /** Names with commas between them; may be empty. */
  interests: string
  /** In milliseconds: for the server to open it. */
  patience: number
}

/** One open stream. It reports its end once and leaves reconnecting to others. */
export class EventStream {
  onopen: (() => void) | null = null
  onerror: ((failure: StreamFailure) => void) | null = null
  readonly close: () => void
  private readonly handlers = new NamedListeners<ServerEvent>()

  constructor(
    url: string,
    {bearerToken, patience}: Pick<StreamOptions, 'bearerToken' | 'patience'>,
  ) {
    this.close = readEvents(url, {
      patience,
      headers: {Authorization: bearerToken},
      onOpen: () => this.onopen?.(),
      onEvent: event => this.handlers.tell(event.type, event),
      onEnd: failure => this.onerror?.(failure),
    })
  }

  addEventListener(name: string, handler: (event: ServerEvent) => void): void {
    this.handlers.add(name, handler)
  }

  removeEventListener(
    name: string,
    handler: (event: ServerEvent) => void,
  ): void {
    this.handlers.remove(name, handler)
  }
}

function withInterests(url: string, interests: string): string {
  if (!interests) return url
  const list = interests.split(',').map(encodeURIComponent).join(',')
  return `${url}${url.includes('?') ? '&' : '?'}interests=${list}`
}

export const EventSourceUtil = {
  /** Opens nothing without an address. */
  create(
    url: string | null | undefined,
    {interests, ...options}: StreamOptions,
  ): EventStream | undefined {
    return url
      ? new EventStream(withInterests(url, interests), options)
      : undefined
  },

  /** Closes a stream and gives what to keep in its place. */
  kill(stream: EventStream | undefined): undefined {
    stream?.close()
  },
}
