import {readOwnEntries} from '@app/loading/readOwnEntries'
import {sleep} from '@platform/async/timing'
import {within} from '@platform/async/within'
import type {GolfEntry} from '@services/shared/records'

/** In milliseconds, before each look. */
const PAUSES = [500, 1500, 3000]
const LONGEST_LOOK = 5000

/** The ids of a question's wagers, in whichever entry they are. */
export const wagerIdsOf = (
  entries: readonly GolfEntry[],
  questionId: string,
): string[] =>
  entries.flatMap(({scoring}) =>
    Object.keys(scoring?.questionScores?.[questionId]?.wagerScores ?? {}),
  )

/**
 * For a wager whose answer was lost: the entry that holds it by now, "missing" when the
 * server doesn't know it, or nothing when that can't be found out.
 */
export async function findWager(
  asked: {userId: string; contestId: string},
  questionId: string,
  known: readonly string[],
): Promise<GolfEntry | 'missing' | undefined> {
  let isMissing = false
  for (const pause of PAUSES) {
    await sleep(pause)
    try {
      const entries = await within(LONGEST_LOOK, readOwnEntries(asked))
      const holder = entries.find(entry =>
        wagerIdsOf([entry], questionId).some(id => !known.includes(id)),
      )
      if (holder) return holder
      isMissing = true
    } catch {
      isMissing = false
    }
  }
  return isMissing ? 'missing' : undefined
}
