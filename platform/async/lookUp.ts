import {sleep} from './timing'
import {within} from './within'

const LONGEST_LOOK_MS = 5000

/**
 * What came of looking for work whose answer was lost. "missing": it wasn't there at the
 * last look, though a slow server may still do it. "unknown": nobody could tell.
 */
export type LookedUp<Thing> = {found: Thing} | 'missing' | 'unknown'

/** What can be found: "false" would count as that. */
export type Findable = object | string | number | true

/**
 * For work whose answer was lost, which the server may have done: it is looked for and never
 * sent again. Ends as unknown when the player whom it was for has gone.
 */
export async function lookUp<Thing extends Findable>({
  look,
  pauses,
  isWanted = () => true,
}: {
  /** Resolves to nothing while the server doesn't show it. */
  look: () => Promise<Thing | undefined>
  /** In milliseconds, before each look. */
  pauses: readonly number[]
  isWanted?: () => boolean
}): Promise<LookedUp<Thing>> {
  let outcome: LookedUp<Thing> = 'unknown'
  for (const pause of pauses) {
    await sleep(pause)
    if (!isWanted()) return 'unknown'
    try {
      const found = await within(LONGEST_LOOK_MS, look())
      if (!isWanted()) return 'unknown'
      if (found !== undefined) return {found}
      outcome = 'missing'
    } catch {
      outcome = 'unknown'
    }
  }
  return outcome
}
