/*
 * Works out the scoreboard as it stood at a given pass. The cards already hold the scores of the
 * round to come, so rowsAt cuts them back to what the pass may show, ranks the golfers, and
 * scoreboardRecord adds tee times for those yet to start.
 */
import {ROUNDS} from '../season/tournaments'
import {type Contest, type Pass, sum} from './contest'
import {gameRecord} from './records'

const HOLES = 18
const MINUTE = 60 * 1000

/** What the tournament showed when the pass was made: nothing later. */
function rowsAt(contest: Contest, {roundsDone, holes}: Pass) {
  const golfers = [...contest.cards].map(([playerId, card]) => {
    const played = card.slice(0, roundsDone)
    const running = card[roundsDone]
    // Who goes on has a card for the next round.
    const isOut = card.length < Math.min(roundsDone + 1, ROUNDS)
    // During a round the finished score is scaled to the holes played: -4 after 9 of 18 shows as
    // -2.
    const roundScore =
      holes > 0
        ? Math.round(((running ?? 0) * holes) / HOLES)
        : (played.at(-1) ?? 0)
    const total = sum(played) + (holes > 0 && !isOut ? roundScore : 0)
    return {playerId, played, isOut, roundScore, total}
  })
  const playing = golfers.filter(({isOut}) => !isOut)

  const rows = golfers.map(({playerId, played, isOut, roundScore, total}) => {
    // The large ranks sort the golfers who are out behind the others: a cut at +3 gets 503, a
    // withdrawal 1000.
    if (isOut) {
      return {
        playerId,
        exitStatus: played.length === 0 ? 'WD' : 'CUT',
        tournamentScore: played.length === 0 ? undefined : total,
        hasStartedRound: false,
        rank: played.length === 0 ? 1000 : 500 + total,
      }
    }
    // Totals of -10, -8, -8 and -5 show as 1, T2, T2 and 4.
    const better = playing.filter(other => other.total < total).length
    const isTied = playing.filter(other => other.total === total).length > 1
    const isOver = roundsDone === ROUNDS
    const hasStartedRound = holes > 0 || isOver
    return {
      playerId,
      displayPosition: `${isTied ? 'T' : ''}${better + 1}`,
      tournamentScore: total,
      hasStartedRound,
      ...(hasStartedRound && {roundScore, thru: isOver ? 'F' : String(holes)}),
      rank: better,
    }
  })
  return rows.sort((one, other) => one.rank - other.rank)
}

/** The leaders go out last, in pairs. */
function teeTime(start: Date | undefined, place: number, count: number) {
  // With 10 rows, places 8 and 9 start first and place 0 goes 44 minutes later.
  const group = Math.floor((count - 1 - place) / 2)
  return start && new Date(start.getTime() + group * 11 * MINUTE).toISOString()
}

export function scoreboardRecord(contest: Contest, pass: number) {
  // Passes count from 1; an unknown one gives an empty scoreboard.
  const state = contest.passes[pass - 1]
  const {_id: gameId} = gameRecord(contest)
  const rows = state ? rowsAt(contest, state) : []
  const start = contest.starts[state?.roundsDone ?? 0]
  return {
    gameId,
    contestId: contest.id,
    lastCompletedPass: pass,
    scoreboard: {
      eventScoreboard: rows.map(({rank: _, ...row}, place) => ({
        ...row,
        ...(!row.hasStartedRound &&
          !row.exitStatus && {teeTime: teeTime(start, place, rows.length)}),
      })),
    },
  }
}
