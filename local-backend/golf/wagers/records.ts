/*
 * Shapes entries and wagers into the records that answers carry, with scores and places worked out
 * at each call.
 */
import type {World} from '../../World'
import type {Contest} from '../contests/contest'
import {rankingOf} from './entries'
import {type Entry, scoringOf, type Wager, wagerScore} from './entry'

export function entryRecord({golf}: World, contest: Contest, entry: Entry) {
  const {id, userId, contestId, type, groupIds, seatData} = entry
  const scoring = scoringOf(contest, entry)
  const places = groupIds.map(groupId => {
    // The place is found by identity, so `entry` must be the very object that the ranking holds,
    // not a copy. An entry that isn't ranked gets an undefined place.
    const ranking = rankingOf(golf, contest, groupId)
    return [groupId, {place: ranking.find(row => row.entry === entry)?.place}]
  })
  // Every contest status but 'closed' reads as 'active'. Winnings stop at zero: a score of -500
  // gives 0, while `scoring` still shows the loss.
  return {
    _id: id,
    userId,
    contestId,
    type,
    status: contest.status === 'closed' ? 'closed' : 'active',
    groupIds,
    scoring,
    winnings: {
      winnings: Math.max(0, scoring.score),
      winningsByGroup: Object.fromEntries(places),
    },
    extendedFields: seatData ? {seatData} : {},
  }
}

/**
 * `pass` only affects `wagerScore`; the other fields are the same with or without it.
 */
export const wagerRecord = (
  contest: Contest,
  entry: Entry,
  wager: Wager,
  pass?: number,
) => ({
  _id: wager.id,
  entryId: entry.id,
  userId: entry.userId,
  contestId: contest.id,
  questionId: wager.questionId,
  choiceId: wager.choiceId,
  amountRisked: wager.amountRisked,
  odds: wager.odds,
  createdDate: wager.placedAt.toISOString(),
  wagerScore: wagerScore(contest, wager, pass),
})
