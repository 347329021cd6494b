/*
 * Scores the answers of free entries and ranks them. pointsFor judges one answer, its sums become
 * an entry's score, and standingsOf groups equal scores into places, which the headers, the payout
 * of prizes and scoreGroupRecord build on. No score is stored: each call works from the questions'
 * current results, so these must be set before the standings can decide a winner.
 */
import {publicProfile} from '../../accounts/userRecord'
import type {World} from '../../World'
import type {Contest} from '../contests/contests'
import type {Question} from '../contests/questions'
import {text} from '../season/serverText'
import type {Entry} from './entry'

const EXACT = 2
const OUTCOME = 3

export const QUESTION_SCORING = {
  exactScore: EXACT,
  outcome: OUTCOME,
  wrong: 0,
  max: EXACT + OUTCOME,
}

/**
 * Compared as text, so a typed '7' equals the number 7.
 */
const isSame = (one: unknown, other: unknown) => String(one) === String(other)

/** A question without a result gives no points yet. */
export function pointsFor(
  question: Question,
  answer: Record<string, unknown> | undefined,
): number {
  if (!answer || !question.result) return 0
  if (question.kind === 'prompt') {
    const {choiceId, choiceValue} = question.result
    // A result that names a choice is matched by its id, any other by the typed value.
    const isRight = choiceId
      ? answer.choiceId === choiceId
      : isSame(answer.choiceValue, choiceValue)
    return isRight ? question.points : 0
  }
  if (question.kind !== 'gameScore') return 0
  const home = question.game.home?.id ?? ''
  const away = question.game.away?.id ?? ''
  // 1 when home leads, -1 when away does and 0 for a draw. A missing score gives NaN, which equals
  // nothing, so such an answer earns no points.
  const lead = (score: Record<string, unknown>) =>
    Math.sign(Number(score[home]) - Number(score[away]))
  const {result} = question
  if (lead(answer) !== lead(result)) return 0
  const isExact =
    isSame(answer[home], result[home]) && isSame(answer[away], result[away])
  // Against a result of 2 to 1, an answer of 2 to 1 earns 5 points and 3 to 0 earns 3, while 1 to
  // 1 has already left with 0.
  return OUTCOME + (isExact ? EXACT : 0)
}

/** Points of a free entry so far. */
const scoreOf = ({contest, answers}: Entry): number =>
  [...contest.questions.values()].reduce(
    (total, question) => total + pointsFor(question, answers[question.id]),
    0,
  )

/**
 * Counts every question, settled or not, so the maximum does not grow as results come in.
 */
const highestScore = ({questions}: Contest): number =>
  [...questions.values()].reduce(
    (total, question) =>
      total +
      (question.kind === 'prompt' ? question.points : QUESTION_SCORING.max),
    0,
  )

export const scoreRecord = (score: number, contest: Contest) => ({
  score: text('entries.header.score', {score}),
  scoreMax: text('entries.header.maxScore', {
    score,
    maxScore: highestScore(contest),
  }),
})

export type ScoreGroup = {place: number; score: number; entries: Entry[]}

/** Entries with the same score share a place; the best come first. */
export function standingsOf(world: World, contest: Contest): ScoreGroup[] {
  const groups = new Map<number, Entry[]>()
  for (const entry of world.fantasy.entries.values()) {
    if (entry.contest !== contest) continue
    const score = scoreOf(entry)
    groups.set(score, [...(groups.get(score) ?? []), entry])
  }
  let place = 1
  return [...groups]
    .sort(([one], [other]) => other - one)
    .map(([score, entries]) => {
      const group = {place, score, entries}
      // Shared places use up the ones after them: with two entries on 8 points and one on 5, the
      // two are first and the other is third.
      place += entries.length
      return group
    })
}

export function scoreGroupRecord(
  world: World,
  {place, score, entries}: ScoreGroup,
  contest: Contest,
) {
  // An entry without an account is left out of the users, but it still counts in the share of the
  // prize below.
  const users = entries.flatMap(({id, userId}) => {
    const account = world.accounts.accounts.get(userId)
    if (!account) return []
    const {profile} = publicProfile(account)
    const image = {
      type: 'image',
      path: profile.image.path,
      source: 'userContent',
    }
    return {userId, entryId: id, username: profile.username, image}
  })
  // The title names two players at most: with five users, more is 3.
  const names = users.slice(0, 2).map(({username}) => username)
  const prize = contest.prizes.find(({type}) => type === 'tournament')
  // The same split as in finishFreeContests, so the amount shown is the amount paid. A group from
  // standingsOf has at least one entry, so this does not divide by 0.
  const share = Math.floor((prize?.prize ?? 0) / entries.length)
  const group = 'entries.pickEm.leaderboard'
  return {
    score,
    title:
      users.length > names.length
        ? text(`${group}.scoreGroupLeaders`, {
            usernames: names.join(', '),
            more: users.length - names.length,
          })
        : text(`${group}.scoreGroupLeader`, {usernames: names.join(', ')}),
    scoring: text(`${group}.score`, {score}),
    winnings:
      place === 1
        ? text(
            entries.length > 1
              ? `${group}.winningsShared`
              : `${group}.winnings`,
            {winnings: share},
          )
        : null,
    users,
  }
}
