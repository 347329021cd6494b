import {EntryUtils} from '@app/domain/entries'
import {MatchupUtils} from '@app/domain/MatchupUtils'
import type {LeagueScheduleRow} from '@app/domain/scheduleRows'
import type {GolfContest, GolfEntry} from '@services/shared/records'

/** Several contests' entries are stored, and each counts for its own only. */
export const scoresIn = (
  contestId: string | undefined,
  entries: readonly GolfEntry[],
) =>
  EntryUtils.extractScoresForActiveEntries(
    entries.filter(entry => !entry.contestId || entry.contestId === contestId),
  )

/** Lays the running scores over the rows of tournaments that are on. */
export const withLiveScores = (
  rows: readonly LeagueScheduleRow[],
  contests: Readonly<Record<string, GolfContest>>,
  entries: readonly GolfEntry[],
): LeagueScheduleRow[] =>
  rows.flatMap(row =>
    MatchupUtils.addEntryToActiveMatchups(
      [row],
      contests,
      scoresIn(row.contestId, entries),
    ),
  )
