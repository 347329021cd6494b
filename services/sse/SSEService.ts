/*
 * Keeps event streams in a map by key and passes listeners on to them. Opening puts a source into
 * the map and closing takes it out, so listeners have to be added after the opening, and again
 * after each new one.
 */
import type {ReconnectingEventSource, SourceEvent} from '@platform/eventStreams'

type Source = ReconnectingEventSource
type StreamListener = (event: SourceEvent) => void
type Hook = (given: {source: Source}) => void

type Options = {
  sseLib: new (url: string) => Source
  onSourceCreated?: Hook
  onSourceClosed?: Hook
}

/** Without a key there is one stream of its own. */
type Key = {key?: string}
type Listening = Key & {eventName: string; callback: StreamListener}

/** Keeps at most one open stream for each key. */
export class SSEService {
  private readonly sources = new Map<string | undefined, Source>()

  constructor(private readonly options: Options) {}

  open({key, url}: Key & {url: string}): void {
    // A key in use keeps its stream even if the url differs: to change the address, close first.
    if (this.sources.has(key)) return
    const source = new this.options.sseLib(url)
    this.sources.set(key, source)
    this.options.onSourceCreated?.({source})
  }

  addEventListener({key, eventName, callback}: Listening): void {
    // Without a stream for the key the listener is dropped, not kept for later.
    this.sources.get(key)?.addEventListener(eventName, callback)
  }

  removeEventListener({key, eventName, callback}: Listening): void {
    this.sources.get(key)?.removeEventListener(eventName, callback)
  }

  close({key}: Key): void {
    const source = this.sources.get(key)
    if (!source) return
    this.options.onSourceClosed?.({source})
    source.close()
    this.sources.delete(key)
  }
}
