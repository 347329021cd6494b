const FIRST_PERIOD_MS = 32_000
/** How much later than announced it may come. */
const MARGIN_MS = 2000

/** Tells when a heartbeat doesn't come; once, until the next one does. */
export class Heartbeat {
  private period = FIRST_PERIOD_MS
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly onSilence: () => void) {}

  /** The server's own pace counts from the next one on. */
  announce(settings: unknown): void {
    const pace = Array.isArray(settings) ? settings[0]?.heartbeat : undefined
    if (typeof pace === 'number' && pace > 0) this.period = pace + MARGIN_MS
  }

  awaitNext(): void {
    this.stop()
    this.timer = setTimeout(this.onSilence, this.period)
  }

  stop(): void {
    clearTimeout(this.timer)
  }
}
