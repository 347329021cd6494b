/*
 * Builds the parts of a record that only free contests have: the header with prize and place, and
 * the questions with the player's answers. Points and places are worked out from the standings at
 * each call, so they follow the results that the questions hold at that moment. The contest's
 * render type decides whether the answers appear as game scores or as multi-sport choices.
 */
import type {World} from '../../World'
import {teamOf} from '../contests/questionRecords'
import {text} from '../season/serverText'
import type {Entry} from './entry'
import {pointsFor, scoreRecord, standingsOf} from './standings'

export function freeHeader(world: World, entry: Entry) {
  const {contest, result, winnings, status} = entry
  const standings = standingsOf(world, contest)
  // Found by identity, so the entry must be the object kept in the world. If it is in no group,
  // the score and standing are left out.
  const place = standings.find(({entries}) => entries.includes(entry))
  const hasStarted = status === 'active' || status === 'closed'
  // Only the first prize reaches the header, and a contest without prizes shows 0.
  const [prize] = contest.prizes
  return {
    title: text('entries.header.title', {title: contest.title}),
    subtitle: text('entries.header.subtitle', {subtitle: contest.subtitle}),
    entry: text('entries.header.freeEntry'),
    payoutHeader: text(
      prize?.type === 'jackpot'
        ? 'entries.jackpotPrizePayout'
        : 'entries.prizePayout',
    ),
    payout: text('entries.header.payout', {
      payout: result === 'win' ? winnings : (prize?.prize ?? 0),
    }),
    ...(hasStarted &&
      place && {
        ...scoreRecord(place.score, contest),
        ...(winnings > 0 && {
          winnings: text('entries.header.winnings', {winnings}),
        }),
        standing: text('entries.header.standing', {
          place: place.place,
          total: standings.reduce((sum, {entries}) => sum + entries.length, 0),
        }),
      }),
  }
}

export function freeSelections({contest, answers, results}: Entry) {
  const questions = [...contest.questions.values()]
  if (contest.renderType === 'gameScore') {
    return {
      gameScoreSelections: questions.flatMap(question => {
        // An empty array makes flatMap drop questions of another kind, and the check lets the
        // compiler know the rest have a game.
        if (question.kind !== 'gameScore') return []
        // A result is what marks the game as over: the 'Final' clock and the 'closed' scoreboard
        // appear only with one.
        const {id, game, result} = question
        return {
          questionId: id,
          selection: answers[id] ?? {},
          indicator: results[id] ?? 'none',
          scoreboard: result ?? {},
          scoring: text('entries.header.score', {
            score: pointsFor(question, answers[id]),
          }),
          ...(result && {clock: text('entries.game.clock', {clock: 'Final'})}),
          game: {
            league: game.league,
            scheduled: game.scheduled.toISOString(),
            homeTeam: teamOf(game.home),
            awayTeam: teamOf(game.away),
            ...(result && {scoreboard: {status: 'closed'}}),
          },
        }
      }),
    }
  }
  return {
    multiSportSelections: questions.flatMap(question => {
      if (question.kind !== 'prompt') return []
      const {id, choices, trackingTitle, result, points} = question
      const selection = answers[id] ?? {}
      // Serves the player's answer and the question's result alike: the title of the chosen
      // option, else the typed value, else an empty text.
      const titleOf = (answer: Record<string, unknown> | undefined) =>
        choices?.find(choice => choice.id === answer?.choiceId)?.title ??
        String(answer?.choiceValue ?? '')
      // The check for a result matters: an unanswered question without one has an empty title on
      // both sides, and these would count as equal.
      const isCorrect = !!result && titleOf(result) === titleOf(selection)
      const scoring = text('multiSport.tracking.points', {
        points: isCorrect ? points : 0,
      })
      return {
        questionId: id,
        selection,
        trackingTitle,
        selectionTitle: titleOf(selection),
        isCorrect,
        indicator: results[id] ?? 'none',
        correctChoiceTitle: text('multiSport.tracking.finalAnswer', {
          answer: titleOf(result),
        }),
        points: scoring,
        scoring,
      }
    }),
  }
}
