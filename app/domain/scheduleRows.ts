/*
 * Turns matchups into schedule rows and then sorts, splits or completes those rows.
 * `getLeagueScheduleMatchup` comes first: it ranks and scores both sides, decides which is on top,
 * and puts texts where a rank, name or score is missing. Live scores are added later, found by the
 * `userId` of each side, while the row's `contestId` leads to the contest's state and the game's
 * title. Given rows are not changed; the functions return copies or new lists, except that
 * `insertEntryScores` hands back its list when it has nothing to add.
 */
import type {TextKey} from '@services/i18n/I18nManager'
import type {
  GolfContest,
  GolfEntry,
  Matchup,
  MatchupMember,
} from '@services/shared/records'
import dayjs from 'dayjs'
import isEmpty from 'lodash/isEmpty'
import {ContestUtils} from './contests'
import type {ActiveEntryScores} from './entries'
import {matchupFinders} from './matchups'
import type {Translator} from './Translator'

export type ScheduleSide = {
  /** From 1, or a text for none. */
  rank: number | string
  displayName?: string
  avatarURL?: string
  /** In cents, or a text for none. */
  score: number | string
  /**
   * Live scores are looked up by it; a side without a member has none.
   */
  userId?: string
  isMe: boolean
  /** Of the running contest, in cents. */
  pendingToWin?: number
  pendingToLose?: number
  winnings?: ActiveEntryScores['winnings']
}

/** A matchup as the schedule, the matchup's own screen and the home show it. */
export type LeagueScheduleRow = {
  id: string
  contestId?: string
  isPlayoff: boolean
  /** With its offset, as in "2024-04-11T00:00:00-04:00". */
  startDate: string
  status: Matchup['status']
  top: ScheduleSide
  bottom: ScheduleSide
  schedule?: {title?: string}
}

type ScoresByUser = Readonly<Record<string, ActiveEntryScores>>

/**
 * Compared with a side's score, which for the member id BYE is the text at
 * `leagueHome.schedule.bye`; the two have to read the same for a row to count as a bye.
 */
const BYE = 'BYE'
/** Stand for a member where a side has none. */
const PLACEHOLDERS: Record<string, TextKey> = {
  BYE: 'leagueHome.schedule.bye',
  NONE: 'leagueHome.schedule.notApplicable',
  TBD: 'leagueHome.schedule.notApplicable',
}

/** Seeds count from 0. */
function rankOf(seed: unknown): number | undefined {
  // A seed may be a number or text: "2" gives rank 3. A missing one becomes the text "undefined",
  // parses to NaN and so has no rank.
  const number = Number.parseInt(String(seed), 10)
  return Number.isNaN(number) ? undefined : number + 1
}

/** The better seed is on top, and a seeded side above one without a seed. */
const isHomeOnTop = (home: number | undefined, away: number | undefined) =>
  home !== undefined && away !== undefined
    ? home < away
    : home !== undefined || (away ?? 0) > 0

function nameOf(
  member: MatchupMember | undefined,
  isPlayoff: boolean | undefined,
  i18n: Translator,
): string {
  const name = member?.displayName
  // In a playoff an empty name gives way to the text as well; elsewhere only a missing name does.
  if (isPlayoff) return name || i18n.t('leagueHome.schedule.tbd')
  return name ?? i18n.t('leagueHome.schedule.noDisplayName')
}

/**
 * Both sides are written even if only one user has scores; the other side then shows 0.
 */
const withBothSides = (
  row: LeagueScheduleRow,
  scores: ScoresByUser,
): LeagueScheduleRow => ({
  ...row,
  top: scheduleRows.insertEntryIntoMatchup(
    row.top,
    scores[row.top.userId ?? ''],
  ),
  bottom: scheduleRows.insertEntryIntoMatchup(
    row.bottom,
    scores[row.bottom.userId ?? ''],
  ),
})

export const scheduleRows = {
  getLeagueScheduleMatchup(
    matchup: Matchup,
    userId: string | null | undefined,
    i18n: Translator,
    entries?: readonly GolfEntry[],
  ): LeagueScheduleRow {
    const {details = {}} = matchup
    const homeRank = rankOf(details.homeSeed)
    const awayRank = rankOf(details.awaySeed)
    const scores = matchupFinders.getScoresForMatchup(matchup, entries)

    // A score of 0 is kept, since `??` replaces only null and undefined. In a pending matchup the
    // score is null, so the member id picks the text: BYE and TBD have their own, and an ordinary
    // id gets the one for no score.
    const sideOf = (
      member: MatchupMember | undefined,
      memberId: string | undefined,
      rank: number | undefined,
      isHome: boolean,
    ): ScheduleSide => ({
      rank: rank ?? i18n.t('leagueHome.schedule.noRank'),
      displayName: nameOf(member, details.isPlayoff, i18n),
      score:
        scores[`${memberId}`] ??
        i18n.t(PLACEHOLDERS[`${memberId}`] ?? 'leagueHome.schedule.noScore'),
      avatarURL: member?.user?.avatarURL,
      userId: member?.user?._id,
      isMe: matchupFinders.isMyMatchup(matchup, userId, isHome),
    })
    const home = sideOf(
      details.homeMember,
      details.homeMemberId,
      homeRank,
      true,
    )
    const away = sideOf(
      details.awayMember,
      details.awayMemberId,
      awayRank,
      false,
    )
    // Without any seeds, and with equal ones, the away side is on top.
    const [top, bottom] = isHomeOnTop(homeRank, awayRank)
      ? [home, away]
      : [away, home]

    // The first game of the contest sets the start. An empty or null date is turned into
    // undefined, which dayjs reads as the current time, whereas null would give an invalid date.
    const startDate = details.contest?.games?.[0]?.extendedFields?.start_date
    return {
      id: matchup._id,
      contestId: details.contest?._id,
      isPlayoff: details.isPlayoff ?? false,
      startDate: dayjs(startDate || undefined).format(),
      status: matchup.status,
      top,
      bottom,
    }
  },

  splitMatchups(
    rows: unknown,
  ): {byes: LeagueScheduleRow[]; regular: LeagueScheduleRow[]} | null {
    // Anything but a list gives null, which callers can tell from a list without matchups.
    if (!Array.isArray(rows)) return null
    const isBye = ({top, bottom}: LeagueScheduleRow) =>
      top.score === BYE || bottom.score === BYE
    return {
      byes: rows.filter(isBye),
      regular: rows.filter(row => !isBye(row)),
    }
  },

  /** The best seed first. */
  sortByRank: (rows: unknown): LeagueScheduleRow[] | null =>
    Array.isArray(rows)
      ? [...rows].sort((a, b) => Number(a.top.rank) - Number(b.top.rank) || 0)
      : null,

  // Sorts a copy, because `sort` works in place. The dates are compared as moments, so rows with
  // different offsets still come in the right order.
  sortByStartDate: (rows: unknown): LeagueScheduleRow[] | null =>
    Array.isArray(rows)
      ? [...rows].sort(
          (a, b) => Date.parse(a.startDate) - Date.parse(b.startDate),
        )
      : null,

  // Without scores the side gets 0 in place of its placeholder text, and pending amounts or
  // winnings from an earlier call are overwritten with undefined.
  insertEntryIntoMatchup: (
    side: ScheduleSide,
    scores: ActiveEntryScores = {},
  ): ScheduleSide => ({
    ...side,
    score: scores.currentScore ?? 0,
    pendingToWin: scores.toWin,
    pendingToLose: scores.toLose,
    winnings: scores.winnings,
  }),

  /** Leaves the rows as they are while there are no scores. */
  insertEntryScores: (
    scoresByUser: ScoresByUser,
    rows: LeagueScheduleRow[],
  ): LeagueScheduleRow[] =>
    isEmpty(scoresByUser) || !Array.isArray(rows)
      ? rows
      : rows.map(row => withBothSides(row, scoresByUser)),

  /** Puts the scores only into rows whose contest is being played. */
  addEntryToActiveMatchups: (
    rows: readonly LeagueScheduleRow[] = [],
    contestsById: Readonly<Record<string, GolfContest>> = {},
    scoresByUser: ScoresByUser = {},
  ): LeagueScheduleRow[] =>
    rows.map(row =>
      ContestUtils.isContestActive(contestsById[row.contestId ?? ''])
        ? withBothSides(row, scoresByUser)
        : {...row},
    ),

  // A game is matched by its id to the row's contest id. Where none fits, `schedule` is still set,
  // with an undefined title.
  addScheduleToMatchups: (
    games: readonly {id: string; title?: string}[] = [],
    rows: readonly LeagueScheduleRow[] = [],
  ): LeagueScheduleRow[] =>
    rows.map(row => ({
      ...row,
      schedule: {title: games.find(game => game.id === row.contestId)?.title},
    })),
}
