import {res} from '@app/constants/res'
import type {ContestPrize, GolfContest} from '@services/shared/records'

const pathOf = (prize: ContestPrize | undefined) =>
  prize?.giveaway?.options?.rewards?.[0]?.path

/** The picture of what the best of a group wins; leagues play for the honour. */
export function prizePath({
  groupId,
  useCurrent,
  isRoyale,
  currentContest,
  contest,
}: {
  groupId: string
  useCurrent: boolean
  /** Whether the current league is one. */
  isRoyale: boolean
  currentContest: GolfContest | undefined
  /** The one that is shown, unless it is the current one. */
  contest: GolfContest | undefined
}): string | undefined {
  if (useCurrent && !isRoyale) return undefined
  if (useCurrent || contest?.status === res.Status.Active) {
    const prizes = currentContest?.prizes ?? []
    return pathOf(prizes.find(prize => prize.groupId === groupId))
  }
  return pathOf(contest?.contestPrizes?.[groupId])
}
