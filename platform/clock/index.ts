/** How far the server's clock is ahead of the device's, in milliseconds. */
let lead = 0

/**
 * The server's clock, for all that the server decides by time: when picks lock, what has
 * begun, when a token ends. Phones may be wrong by minutes or hours.
 */
export const clock = {
  /** In milliseconds since 1970. */
  now: (): number => Date.now() + lead,

  /**
   * An answer was written between its request, which left at that moment of the device's
   * clock, and now. Its `Date` header tells when, in whole seconds. Never pass on one that
   * may come out of a cache: it is as old as the answer.
   */
  learn(date: unknown, askedAt: number): void {
    const written = Date.parse(String(date))
    if (Number.isNaN(written)) return
    const least = written - Date.now()
    const most = written + 999 - askedAt
    // Rather late than early: what is asked for before it begins isn't there yet.
    if (lead < least || lead > most) lead = least
  },
}
