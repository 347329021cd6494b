import type {SquadLevel} from '@dfs/store/records'

const isReached = ({progress}: SquadLevel) => progress === 1

/** The place of the highest level that the squad has reached; -1 without any. */
export const lastReached = (levels: readonly SquadLevel[]): number =>
  levels.findLastIndex(isReached)

/** How far a level is filled, from 0 to 1. */
export const filledShare = ({progress = 0}: SquadLevel): number =>
  Math.min(1, Math.max(0, progress))
