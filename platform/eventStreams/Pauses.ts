const LONGEST = 30_000
/** Something on the way may close each stream as soon as it opens. */
const LASTING = 5000
const SHORTEST_PATIENCE = 5000

/**
 * How long to wait before a stream is opened again, in milliseconds: ever longer, until
 * one has lasted or told something.
 */
export class Pauses {
  private next: number
  private openedAt = Number.POSITIVE_INFINITY

  constructor(
    private readonly first: number,
    private readonly longest = LONGEST,
  ) {
    this.next = first
  }

  opened(): void {
    this.openedAt = Date.now()
  }

  restart(): void {
    this.next = this.first
  }

  take(): number {
    if (Date.now() - this.openedAt >= LASTING) this.restart()
    this.openedAt = Number.POSITIVE_INFINITY
    const pause = this.next
    this.next = Math.min(pause * 2, this.longest)
    return pause
  }

  /** For the server to open a stream. A slow one gets longer at each try. */
  get patience(): number {
    return SHORTEST_PATIENCE + this.next
  }
}
