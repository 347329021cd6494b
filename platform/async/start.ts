type Report = (error: unknown) => void

let report: Report = () => {}

/** Where the failures of unawaited work go. */
export function reportFailuresTo(next: Report): void {
  report = next
}

/** Starts work that nobody waits for; a failure is reported, never thrown. */
export function start(
  work: Promise<unknown> | (() => unknown | Promise<unknown>),
): void {
  const run = async () => (typeof work === 'function' ? work() : work)
  run().catch(error => {
    try {
      report(error)
    } catch {
      // A broken reporter must not bring down what it reports on.
    }
  })
}
