import {start} from '@platform/async/start'

const FIRST_MS = 30_000
const NEXT_MS = 60_000

type Given = {
  /** Sends one beat and gives the status of the answer, if any came. */
  beat: () => Promise<number | undefined>
  refreshSession: () => Promise<void>
}

/** One run: beats after 30 seconds and then every minute, until it is stopped. */
export class Heartbeat {
  private timer: ReturnType<typeof setInterval> | undefined
  private isStopped = false
  private isRefreshing = false

  constructor(private readonly using: Given) {
    this.repeatEvery(FIRST_MS)
  }

  stop(): void {
    this.isStopped = true
    clearInterval(this.timer)
  }

  private repeatEvery(ms: number): void {
    clearInterval(this.timer)
    this.timer = setInterval(() => {
      if (ms !== NEXT_MS) this.repeatEvery(NEXT_MS)
      start(this.tick())
    }, ms)
  }

  private async tick(): Promise<void> {
    const status = await this.using.beat()
    // Beats of a slow network overlap: the session is renewed only once.
    if (status !== 401 || this.isStopped || this.isRefreshing) return
    clearInterval(this.timer)
    this.isRefreshing = true
    try {
      await this.using.refreshSession()
    } finally {
      this.isRefreshing = false
      if (!this.isStopped) this.repeatEvery(NEXT_MS)
    }
  }
}
