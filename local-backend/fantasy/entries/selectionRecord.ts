/*
 * Describes the picks of paid entries. selectionRecord shows one pick with its player, game and
 * score, while squadProgress adds all picks up and measures the sum against the thresholds. Both
 * get their figures from reached, which prefers the question's own result and otherwise makes up a
 * number that agrees with how the pick went.
 */
import type {Pick} from '../contests/prizes'
import type {LineQuestion, SquadQuestion} from '../contests/questions'
import {
  leagueIcon,
  periodKey,
  picture,
  playerName,
  statKey,
  text,
} from '../season/serverText'
import type {Entry, Result} from './entry'

/**
 * A live pick is not decided yet, so it scores as 'none'. The Record type makes the compiler ask
 * for a line here whenever Result gains a value.
 */
const SCORING: Record<Result, string> = {
  none: 'none',
  live: 'none',
  win: 'correct',
  lose: 'incorrect',
  canceled: 'canceled',
}

function titleOf({question, choice}: Pick) {
  if (question.kind !== 'line') return text('entries.header.none')
  // The line is the one that holds this very choice object; a copy of the choice would find none
  // and leave the line's value undefined.
  const line = question.lines.find(({choices}) => choices.includes(choice))
  return text('entries.question.title.overUnder', {
    type: choice.type,
    line: line?.value,
    statistic: text(statKey(question.league, question.statistic)),
    periodClassifier: text(periodKey(question.period)),
  })
}

const startOf = ({scheduled}: {scheduled: Date}) =>
  text('entries.game.info.home', {
    date: scheduled.toISOString(),
  })

/** Who was picked, and how it went so far. */
export function selectionRecord(entry: Entry, pick: Pick) {
  // The cast is not checked at run time: a pick must be on a line or squad question, as the code
  // below relies on its athlete and game.
  const question = pick.question as LineQuestion | SquadQuestion
  const {athlete, game, league, statistic} = question
  const indicator = entry.results[question.id] ?? 'none'
  const {team} = athlete
  return {
    indicator,
    question: {
      _id: question.id,
      renderType: question.kind === 'squad' ? 'squad' : 'playerMultiLine',
      selectionIndex: 0,
      title: titleOf(pick),
      leagueIcon: leagueIcon(league),
    },
    elements: [
      {
        player: {
          name: playerName(athlete),
          image: picture(`/athletes/${athlete.id}.svg`),
          jerseyNumber: athlete.jerseyNumber,
        },
        team: {
          abbreviation: team?.abbreviation ?? '',
          league,
          color: team?.color ?? '#1B4966',
          secondaryColor: team?.secondaryColor ?? '#018396',
          accentColor: team?.accentColor ?? '#FFFFFF',
        },
        game: {
          info: startOf(game),
          infoSplit: startOf(game),
        },
        scoring: {
          result: SCORING[indicator],
          value: text('entries.scoring.value', {
            value: reached(pick, indicator),
          }),
          unit: text(statKey(league, statistic, 'unit')),
          clock: text('entries.game.clock', {
            clock: indicator === 'live' ? 'Q3 4:12' : 'Final',
          }),
        },
        indicator,
      },
    ],
  }
}

/** Far enough over or under the line to agree with the result. */
function reached({question, choice}: Pick, result: Result): number {
  // For a projection of 20 without a result, a live pick shows 12, a won one 36 and a lost one 16.
  // A result of 0 is kept, since only a missing one falls back to the projection.
  if (question.kind === 'squad') {
    const share = {none: 0, live: 0.6, win: 1.8, lose: 0.8, canceled: 0}[result]
    return question.result ?? Math.round(question.projection * share)
  }
  if (question.kind !== 'line') return 0
  if (question.result !== undefined) return question.result
  const line = question.lines.find(({choices}) => choices.includes(choice))
  const value = line?.value ?? 0
  if (result === 'live') return Math.floor(value * 0.6)
  if (result !== 'win' && result !== 'lose') return 0
  // Winning an over and losing an under both need a number above the line; the other two cases
  // need one below.
  const isOver = (result === 'win') === (choice.type === 'over')
  // With a line of 24.5 this gives 26 above and 23 below. The floor of 0 is for low lines: 0.5
  // would otherwise give -1.
  return isOver ? Math.ceil(value + 1) : Math.max(0, Math.floor(value - 1))
}

/** The bar that fills up as the squad scores. */
export function squadProgress(entry: Entry) {
  const {picks, results, thresholds, result} = entry
  // The first pick's statistic names the whole bar, though the total sums up all picks.
  const [first] = picks
  const statistic =
    first?.question.kind === 'squad' ? first.question.statistic : ''
  const statText = statKey(first?.question.league ?? '', statistic)
  const total = picks.reduce(
    (sum, pick) => sum + reached(pick, results[pick.question.id] ?? 'none'),
    0,
  )
  return {
    progressBar: {
      indicator: result,
      title: text('entries.squad.statTitle', {statText}),
      levels: thresholds.map(({start, multiplier}, index) => {
        // Each level fills from the start of the one before, the first from 0, so thresholds must
        // be in rising order. With starts of 50 and 100 and a total of 75, the first is full (1.5
        // cut to 1) and the second half full.
        const from = thresholds[index - 1]?.start ?? 0
        const share = (total - from) / (start - from)
        return {
          threshold: start,
          multiplier,
          progress: Math.min(1, Math.max(0, share)),
        }
      }),
    },
    summary: {
      indicator: result,
      title: text('entries.squad.summaryTitle', {value: total, statText}),
    },
  }
}
