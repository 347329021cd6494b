type StreamRequest = {
  url: string
  authorization: string | null
  isOpen: boolean
  stream?: ReadableStreamDefaultController<Uint8Array>
}

type Post = {url: string; authorization: string | null; body: unknown}

/** Lets everything that waits for no timer happen. */
export async function settle(): Promise<void> {
  for (let turn = 0; turn < 20; turn++) await Promise.resolve()
}

/**
 * Takes the place of `fetch` and answers each GET with a live-event stream that
 * the test feeds, also while timers are faked.
 */
export class StreamServer {
  readonly requests: StreamRequest[] = []
  readonly posts: Post[] = []
  /** Nothing while the server can't be reached. */
  answer: {status: number; kind: string} | undefined = {
    status: 200,
    kind: 'text/event-stream; charset=utf-8',
  }
  /** What a POST gets as JSON. */
  postAnswer: unknown = {}
  private readonly realFetch = globalThis.fetch

  start(): void {
    globalThis.fetch = this.fetch as unknown as typeof fetch
  }

  stop(): void {
    globalThis.fetch = this.realFetch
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
    if (init.method === 'POST') {
      const body: unknown = JSON.parse(String(init.body))
      this.posts.push({url, authorization, body})
      return {ok: true, status: 200, json: async () => this.postAnswer}
    }
    const request: StreamRequest = {url, authorization, isOpen: !!this.answer}
    this.requests.push(request)
    if (!this.answer) throw new TypeError('Failed to fetch')
    const body = new ReadableStream<Uint8Array>({
      start: stream => {
        request.stream = stream
        init.signal?.addEventListener('abort', () => {
          if (request.isOpen) stream.error(new Error('aborted'))
          request.isOpen = false
        })
      },
    })
    const {status, kind} = this.answer
    const headers = new Headers({'content-type': kind})
    return {ok: status < 300, status, headers, body}
  }
}
