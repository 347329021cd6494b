/*
 * Turns the selections of one bet into wagers on an entry. `placeWagers` checks that betting is
 * open, builds every wager with `wagerFor`, compares the total with the balance, and changes the
 * entry only then. Each refusal throws before the final push, which is what keeps a bet whole.
 */
import {Refusal} from '../../http/Refusal'
import {type Contest, isOpen} from '../contests/contest'
import {type Odds, statusOf} from '../contests/question'
import {type GolfWorld, nextId} from '../golfWorld'
import {type Entry, scoringOf, type Wager} from './entry'

export type Selection = {
  questionId: string
  choiceId: string
  amountRisked: number
  odds?: Odds
}

function checkOpen(golf: GolfWorld, contest: Contest, entry: Entry): void {
  const groups = entry.groupIds.map(id => golf.groups.get(id))
  const isRoyale = entry.type === 'subContest'
  // This comes before the check of the contest, so an ended royale answers with its own code. A
  // group that isn't found doesn't count as closed.
  if (isRoyale && groups.every(group => group?.status === 'closed')) {
    throw new Refusal(400, 'contest.83', 'This royale has ended')
  }
  if (!isOpen(contest)) {
    throw new Refusal(400, 'contest.30', 'This tournament takes no bets')
  }
}

function wagerFor(
  golf: GolfWorld,
  contest: Contest,
  selection: Selection,
  now: Date,
): Wager {
  const {questionId, choiceId, amountRisked, odds} = selection
  const question = contest.questions.get(questionId)
  if (!question || statusOf(question, contest, now) !== 'available') {
    throw new Refusal(400, 'contest.18', 'This question is closed')
  }
  const choice = question.choices.find(({id}) => id === choiceId)
  // A selection without odds accepts the current ones. With odds, a missing choice already fails
  // at `num`, so `choice.odds.denom` isn't reached.
  const isAsShown =
    !odds || (odds.num === choice?.odds.num && odds.denom === choice.odds.denom)
  if (!choice || !isAsShown) {
    throw new Refusal(400, 'contest.14', 'No such choice at these odds')
  }
  if (!Number.isSafeInteger(amountRisked) || amountRisked <= 0) {
    throw new Refusal(400, 'contest.34', 'An amount is whole cents above zero')
  }
  // The odds come from the question, not from the request. After one pass `placedAfterPass` is 1:
  // the wager belongs to the time after pass 1.
  return {
    id: nextId(golf, 'wager'),
    questionId,
    choiceId,
    amountRisked,
    odds: choice.odds,
    placedAt: now,
    placedAfterPass: contest.passes.length,
  }
}

/** All of them or, with a refusal, none. */
export function placeWagers(
  golf: GolfWorld,
  contest: Contest,
  entry: Entry,
  selections: Selection[],
  now: Date,
): void {
  checkOpen(golf, contest, entry)
  const wagers = selections.map(selection =>
    wagerFor(golf, contest, selection, now),
  )
  // The stakes count together: two of 60 would each fit a balance of 100, but their 120 doesn't.
  const stakes = wagers.reduce((sum, {amountRisked}) => sum + amountRisked, 0)
  if (stakes > scoringOf(contest, entry).balance) {
    throw new Refusal(400, 'contest.43', 'Not enough balance')
  }
  entry.wagers.push(...wagers)
}
