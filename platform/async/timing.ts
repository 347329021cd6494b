/** A timer set for longer would fire at once. */
export const LONGEST_TIMER_MS = 2 ** 31 - 1

/** What is far in the past a browser would take for days to come. */
export function sleep(milliseconds: number): Promise<void> {
  const delay = Math.max(0, milliseconds)
  return new Promise(resolve => setTimeout(resolve, delay))
}

/** Spreads what many phones do after one event; at most this many milliseconds. */
export function jitter(maximum: number): Promise<void> {
  return sleep(Math.round(Math.random() * maximum))
}

/** A real number, the maximum excluded. No screen uses it. @public */
export function getRandomNumInRange({
  min,
  max,
}: {
  min: number
  max: number
}): number {
  return Math.random() * (max - min) + min
}
