import type {GolfContest} from '@services/shared/records'

/** The picture of what the best of a group wins. */
export const prizePath = (
  contest: GolfContest | undefined,
  groupId: string,
): string | undefined =>
  contest?.prizes?.find(prize => prize.groupId === groupId)?.giveaway?.options
    ?.rewards?.[0]?.path
