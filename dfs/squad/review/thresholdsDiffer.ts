import type {Threshold} from '@dfs/contests/submission'

/** Whether a squad would have to reach another total; what it pays isn't compared. */
export const thresholdsDiffer = (
  shown: readonly Threshold[],
  fresh: readonly Threshold[],
): boolean =>
  shown.length !== fresh.length ||
  shown.some(({start, end}, index) => {
    const now = fresh[index]
    return now?.start !== start || (now.end ?? null) !== (end ?? null)
  })
