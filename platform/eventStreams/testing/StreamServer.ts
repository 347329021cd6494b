type StreamRequest = {
  url: string
  authorization: string | null
  isOpen: boolean
  stream?: ReadableStreamDefaultController<Uint8Array>
}

/** Lets everything that waits for no timer happen. */
export async function settle(): Promise<void> {
  for (let turn = 0; turn < 20; turn++) await Promise.resolve()
}

/**
 * Takes the place of `fetch` and answers each request with a live-event stream that
 * the test feeds, also while timers are faked.
 */
export class StreamServer {
  readonly requests: StreamRequest[] = []
  /** Nothing while the server can't be reached. */
  answer: {status: number; kind: string} | undefined = {
    status: 200,
    kind: 'text/event-stream; charset=utf-8',
  }
  /** Addresses that hold this can't be reached. */
  refusing: string | undefined
  private held: Promise<void> | undefined
  private readonly realFetch = globalThis.fetch

  start(): void {
    globalThis.fetch = this.fetch as unknown as typeof fetch
  }

  stop(): void {
    globalThis.fetch = this.realFetch
  }

  /** Until the returned function is called, new requests wait for their answer. */
  holdAnswers(): () => void {
    let letGo = () => {}
    this.held = new Promise(resolve => {
      letGo = resolve
    })
    return letGo
  }

  get open(): StreamRequest[] {
    return this.requests.filter(({isOpen}) => isOpen)
  }

  /** On the newest open stream whose address holds `part`. */
  async send(chunks: (string | Uint8Array)[], part = ''): Promise<void> {
    await settle()
    const stream = this.open.findLast(({url}) => url.includes(part))?.stream
    for (const chunk of chunks) {
      stream?.enqueue(
        typeof chunk === 'string' ? new TextEncoder().encode(chunk) : chunk,
      )
      await settle()
    }
  }

  sendEvent(name: string, body: unknown, part = ''): Promise<void> {
    const data = typeof body === 'string' ? body : JSON.stringify(body)
    return this.send([`event: ${name}\ndata: ${data}\n\n`], part)
  }

  async close(part = ''): Promise<void> {
    await settle()
    const request = this.open.findLast(({url}) => url.includes(part))
    if (request) request.isOpen = false
    request?.stream?.close()
    await settle()
  }

  private readonly fetch = async (url: string, init: RequestInit) => {
    const authorization = new Headers(init.headers).get('authorization')
    const answer =
      this.refusing && url.includes(this.refusing) ? undefined : this.answer
    const request: StreamRequest = {url, authorization, isOpen: false}
    this.requests.push(request)
    if (!answer) throw new TypeError('Failed to fetch')
    if (this.held) await this.held
    request.isOpen = !init.signal?.aborted
    const body = new ReadableStream<Uint8Array>({
      start: stream => {
        request.stream = stream
        init.signal?.addEventListener('abort', () => {
          if (request.isOpen) stream.error(new Error('aborted'))
          request.isOpen = false
        })
      },
    })
    const {status, kind} = answer
    const headers = new Headers({'content-type': kind})
    return {ok: status < 300, status, headers, body}
  }
}
