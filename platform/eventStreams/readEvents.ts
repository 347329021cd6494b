import {start} from '@platform/async/start'
import {clock} from '@platform/clock'
import {createParser} from 'eventsource-parser'

export type ServerEvent = {type: string; data: string}
/** `status` is there when the server answered and refused. */
export type StreamFailure = {type: 'error'; message: string; status?: number}

type Reader = {
  headers?: Record<string, string>
  /** In milliseconds. A request that hangs longer than this has failed. */
  patience: number
  onOpen?: () => void
  onEvent: (event: ServerEvent) => void
  /** The server closed the stream, refused it or can't be reached. */
  onEnd: (failure: StreamFailure) => void
}

/**
 * Reads a live-event stream once, without reconnecting. The returned function
 * stops it; from then on the reader hears nothing.
 */
export function readEvents(url: string, reader: Reader): () => void {
  const stopping = new AbortController()
  const {signal} = stopping
  let status: number | undefined
  const limit = setTimeout(
    () => end(new Error('The server opens no stream')),
    reader.patience,
  )
  signal.addEventListener('abort', () => clearTimeout(limit))

  async function read(): Promise<void> {
    const askedAt = Date.now()
    // The browser's own event source can't send a bearer token.
    const answer = await fetch(url, {
      headers: {Accept: 'text/event-stream', ...reader.headers},
      cache: 'no-store',
      signal,
    })
    if (signal.aborted) return
    const kind = answer.headers.get('content-type') ?? ''
    if (!answer.ok || !answer.body || !kind.includes('text/event-stream')) {
      status = answer.status
      throw new Error(`No event stream, but status ${status}`)
    }
    clearTimeout(limit)
    clock.learn(answer.headers.get('date'), askedAt)
    reader.onOpen?.()

    const parser = createParser({
      onEvent: ({event, data}) => {
        if (!signal.aborted) reader.onEvent({type: event ?? 'message', data})
      },
    })
    const decoder = new TextDecoder()
    const chunks = answer.body.getReader()
    while (!signal.aborted) {
      const {done, value} = await chunks.read()
      if (done) throw new Error('The server closed the stream')
      parser.feed(decoder.decode(value, {stream: true}))
    }
  }

  function end(error: unknown): void {
    if (signal.aborted) return
    // Also lets go of the body of an answer that was no stream.
    stopping.abort()
    const message = error instanceof Error ? error.message : String(error)
    reader.onEnd({type: 'error', message, ...(status && {status})})
  }

  start(read().catch(end))
  return () => stopping.abort()
}
