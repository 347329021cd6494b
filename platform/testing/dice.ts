/** Of this run's random orders. `SEED=7 RUNS=20` plays twenty from that one on. */
export function seeds(usual: number): number[] {
  const {SEED = Date.now() % 1e6, RUNS = process.env.SEED ? 1 : usual} =
    process.env
  return Array.from({length: Number(RUNS)}, (_, run) => Number(SEED) + run)
}

/** For tests that play random orders: the same seed brings the same order. */
export function dice(seed: number) {
  let state = seed
  /** From 0 to 1, the latter excluded. */
  function next(): number {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
  return {
    next,
    oneOf: <Thing>(things: readonly Thing[]): Thing =>
      things[Math.floor(next() * things.length)] as Thing,
    upTo: (most: number) => next() * most,
  }
}
