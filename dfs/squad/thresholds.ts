import type {SquadThreshold} from '@dfs/services/ContestService'

/** One step of the payout, and where it has moved since the last table. */
export type MarkedThreshold = SquadThreshold & {
  directionMoved?: 'up' | 'down' | 'neutral'
}

/** Compares a new table with the one that the player saw, step by step. */
export function markMoves(
  thresholds: readonly SquadThreshold[],
  seen: readonly SquadThreshold[],
): MarkedThreshold[] {
  return thresholds.map((threshold, index) => {
    const before = seen[index]?.start ?? threshold.start
    const moved = Math.sign(threshold.start - before)
    const directionMoved = moved > 0 ? 'up' : moved < 0 ? 'down' : 'neutral'
    return {...threshold, directionMoved}
  })
}

export const hasMoved = ({directionMoved}: MarkedThreshold): boolean =>
  directionMoved === 'up' || directionMoved === 'down'

export const fadeMark = (threshold: MarkedThreshold): MarkedThreshold => ({
  ...threshold,
  directionMoved: 'neutral',
})
