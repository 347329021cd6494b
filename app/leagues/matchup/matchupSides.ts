/*
 * Works out what both sides of a matchup show from the schedule row, the card's params and the
 * entries. The scores of the tournament are first put into the row, then each side is read from
 * it, with fallbacks for whatever is absent. Nothing here touches the store, so the result follows
 * from the arguments.
 */
import {res} from '@app/constants/res'
import {ContestUtils} from '@app/domain/contests'
import {MatchupUtils} from '@app/domain/MatchupUtils'
import type {LeagueScheduleRow, ScheduleSide} from '@app/domain/scheduleRows'
import type {GolfContest, GolfEntry, Group} from '@services/shared/records'
import {scoresIn} from '../schedule/liveScores'
import type {MatchupParams} from './params'

/** Amounts in cents. */
export type MatchupFigures = {
  /**
   * Empty for a bye or without a row.
   */
  userId: string
  displayName: string
  avatarURL: string | undefined
  /**
   * Counted from 1, or a dash when there is none.
   */
  rank: number | string
  score: number | string | undefined
  toWin: number
  /**
   * Without a minus, which is added for display.
   */
  toLose: number
  balance: number
}

type Known = {
  row: LeagueScheduleRow | undefined
  params: MatchupParams
  /** Of both players in this league, of any tournament. */
  entries: readonly GolfEntry[]
  league: Partial<Group>
  currentContest: GolfContest | undefined
}

/** Whose wagers are looked at first: the player's own, or else those of whoever is there. */
export function firstViewed(
  [top, bottom]: readonly [MatchupFigures, MatchupFigures],
  myId: string | null | undefined,
): string {
  // The bottom side comes first, so a viewer who isn't playing gets that one, and the top one if
  // the bottom is empty.
  const ids = [bottom.userId, top.userId].filter(Boolean)
  return ids.find(id => id === myId) ?? ids[0] ?? ''
}

/** Both players of a matchup, the left one first. */
export function matchupSides({
  row,
  params,
  entries,
  league,
  currentContest,
}: Known): [MatchupFigures, MatchupFigures] {
  const {contestId, contestStatus, topScore, bottomScore} = params
  const scores = scoresIn(contestId, entries)
  // insertEntryScores works on a list, so the one row is wrapped and taken out again. Without a
  // row, scored is undefined and both sides use their defaults.
  const [scored] = row ? MatchupUtils.insertEntryScores(scores, [row]) : []
  const isClosed = contestStatus === res.Status.Closed

  const figuresOf = (
    side: Partial<ScheduleSide> = {},
    shownScore: ScheduleSide['score'],
  ): MatchupFigures => {
    const {userId = '', displayName = '', avatarURL} = side
    const place = side.winnings?.winningsByGroup?.[league._id ?? '']?.place
    // The last match wins. An entry that names no tournament counts too, one of another tournament
    // doesn't.
    const entry = entries.findLast(
      one =>
        one.userId === userId &&
        (!one.contestId || one.contestId === contestId),
    )
    // Places count from 0, so place 0 gives rank 1; the check for a number keeps that 0 from being
    // taken for absent. An entry without a balance shows 0, while a player without an entry shows
    // the default balance.
    return {
      userId,
      displayName,
      avatarURL,
      rank: typeof place === 'number' ? place + 1 : (side.rank ?? '-'),
      score: isClosed ? shownScore : side.score,
      toWin: side.pendingToWin ?? 0,
      toLose: side.pendingToLose ?? 0,
      balance: entry
        ? (entry.scoring?.balance ?? 0)
        : ContestUtils.getDefaultBalance(currentContest, league.type),
    }
  }
  return [
    figuresOf(scored?.top, topScore),
    figuresOf(scored?.bottom, bottomScore),
  ]
}
