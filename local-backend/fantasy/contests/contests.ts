/*
 * Builds the starting set of contests from a season and a clock time. `makeContests` lists them as
 * literals on top of the shared `PAID` or `FREE` defaults and fills each question map from a
 * generator: line and squad questions are made here from athletes' averages, score and prompt
 * questions come from the free question module. Question ids start with the contest id, so the
 * same athlete and statistic can appear in several contests without a clash. Each call makes new
 * maps and question objects, but contests may share the `LINE_TABS` array.
 */
import {type Athlete, gameOf, type Season} from '../season/season'
import {gameScoreQuestions, promptQuestions} from './freeQuestions'
import {
  type LineQuestion,
  linesAround,
  type Question,
  type SquadQuestion,
} from './questions'

export type ContestStatus = 'upcoming' | 'active' | 'open' | 'closed'

export type LeagueTab = {
  league: string
  period: string
  status: 'active' | 'inactive'
}

/** Amounts are whole cents. */
export type Contest = {
  _id: string
  title: string
  subtitle?: string
  type:
    | 'multiLine'
    | 'squad'
    | 'pickEm'
    | 'evergreen'
    | 'progressiveElimination'
  renderType:
    | 'multiLine'
    | 'wheels'
    | 'squad'
    | 'gameScore'
    | 'multiSport'
    | 'evergreen'
    | 'progressiveElimination'
  status: ContestStatus
  scheduled: Date
  tabs: LeagueTab[]
  /**
   * Keyed by question id. Insertion order matters, because the records list questions in the order
   * the map yields them.
   */
  questions: Map<string, Question>
  minEntryFee: number
  maxEntryFee: number
  /** By prize type. */
  minLegs: Record<string, number>
  /**
   * Both leg limits use the same keys. A prize type without an entry has no limit here, and
   * `prizesFor` offers flex only when `minLegs.flex` exists.
   */
  maxLegs: Record<string, number>
  /**
   * Fixed prizes, in whole cents like the fees: 1_000_000 is 10,000.00. Paid contests leave the
   * list empty.
   */
  prizes: {type: string; prize: number; minEligibleScore?: number}[]
  /** How often the standings were worked out. */
  pass: number
}

const tab = (
  league: string,
  period = 'fullGame',
  status: LeagueTab['status'] = 'active',
): LeagueTab => ({league, period, status})

/**
 * These tabs both shape the screens and decide which questions exist. The inactive one is still
 * shown but gets no questions, and a league appears once for each period it offers.
 */
const LINE_TABS = [
  tab('nba'),
  tab('nfl'),
  tab('mlb'),
  tab('pga', 'firstRound'),
  tab('nba', 'firstHalf'),
  tab('nhl', 'fullGame', 'inactive'),
]

/**
 * Goes tab by tab, so an NBA athlete is visited twice, once for the full game and once for the
 * first half, and gets separate questions for each.
 */
function lineQuestions(season: Season, contestId: string): LineQuestion[] {
  const athletes = [...season.athletes.values()]
  return LINE_TABS.filter(({status}) => status === 'active').flatMap(
    ({league, period}) =>
      athletes
        .filter(athlete => athlete.league === league)
        .flatMap(athlete =>
          athleteQuestions(season, contestId, period, athlete),
        ),
  )
}

/** Whose points pay more today. */
const PROMOTED = 'nba-bannister'

/**
 * Makes one question per statistic with an average above zero; a zero average leaves that
 * statistic out. All of them lock when the athlete's game starts and share a group id built from
 * the contest and the game.
 */
function athleteQuestions(
  season: Season,
  contestId: string,
  period: string,
  athlete: Athlete,
): LineQuestion[] {
  const game = gameOf(season, athlete)
  return Object.entries(athlete.averages)
    .filter(([, average]) => average > 0)
    .map(([statistic, wholeGame]) => {
      const isHalf = period === 'firstHalf'
      // Halves the line and keeps it on a half point, so a whole-number result can't land on it.
      // An average of 27.5 gives floor(13.75) + 0.5 = 13.5.
      const average = isHalf ? Math.floor(wholeGame / 2) + 0.5 : wholeGame
      // Only the first half adds a suffix, which keeps its ids apart from the full-game ones. The
      // golfers' first round has none, which works because that league has a single tab. A second
      // tab without a suffix for the same league would produce equal ids, and `byId` would then
      // keep just one of the questions.
      const part = isHalf ? `-${period}` : ''
      const id = `${contestId}-${athlete.id}-${statistic.toLowerCase()}${part}`
      // Limits the promotion to one athlete's full-game points; the same athlete's first-half
      // points stay ordinary.
      const isPromoted =
        athlete.id === PROMOTED && statistic === 'POINTS' && !isHalf
      // `primaryLine` is found below by exact equality, so one of these lines must carry `average`
      // unchanged. Without a match the index is -1, and the records would show neither a line
      // value nor, in the evergreen form, choices.
      const lines = linesAround(id, average, isPromoted ? 'promoted' : 'usual')
      return {
        kind: 'line',
        id,
        contestId,
        league: athlete.league,
        status: 'available',
        productIds: ['pelto'],
        groupId: `${contestId}-${game.id}`,
        lockTime: game.scheduled,
        statistic,
        period,
        athlete,
        game,
        lines,
        primaryLine: lines.findIndex(({value}) => value === average),
        ...(isPromoted && {promotion: {type: 'payoutBoost', isActive: true}}),
      }
    })
}

/**
 * Offers one pick per statistic instead of several lines. The average is rounded to a whole
 * projection, so 27.5 becomes 28, and `thresholdsFor` later adds these projections up. The single
 * choice id is the question id plus `-pick`.
 */
function squadQuestions(season: Season, contestId: string): SquadQuestion[] {
  return [...season.athletes.values()]
    .filter(({league}) => league === 'nba' || league === 'nfl')
    .flatMap(athlete => {
      const game = gameOf(season, athlete)
      return Object.entries(athlete.averages)
        .filter(([, average]) => average > 0)
        .map(([statistic, average]): SquadQuestion => {
          const id = `${contestId}-${athlete.id}-${statistic.toLowerCase()}`
          return {
            kind: 'squad',
            id,
            contestId,
            league: athlete.league,
            status: 'available',
            productIds: ['pelto'],
            groupId: `${contestId}-${game.id}`,
            lockTime: game.scheduled,
            statistic,
            athlete,
            game,
            choiceId: `${id}-pick`,
            projection: Math.round(average),
          }
        })
    })
}

/**
 * Spread first in a contest literal so that later fields win: the squad contest lowers the maximum
 * fee from 10_000 to 5000 cents this way. `satisfies` checks the fields while keeping the literal
 * types.
 */
const PAID = {
  status: 'active',
  minEntryFee: 100,
  maxEntryFee: 10_000,
  prizes: [],
  pass: 1,
} satisfies Partial<Contest>

/**
 * Free contests have no tabs or leg limits, and zero fees. The type is a default too, which the
 * progressive elimination contest overrides.
 */
const FREE = {
  type: 'pickEm',
  status: 'upcoming',
  tabs: [],
  minEntryFee: 0,
  maxEntryFee: 0,
  minLegs: {},
  maxLegs: {},
  pass: 1,
} satisfies Partial<Contest>

/**
 * Two questions with the same id would collapse into one: the later value wins but keeps the
 * earlier position.
 */
const byId = (questions: Question[]) =>
  new Map(questions.map(question => [question.id, question]))

/**
 * Every start time is an offset from `now`, so the contests are upcoming relative to the given
 * clock. The prompt questions also lock at such an offset, while line, squad and score questions
 * lock with their games.
 */
export function makeContests(season: Season, now: Date): Map<string, Contest> {
  const inHours = (hours: number) => new Date(now.getTime() + hours * 3_600_000)
  const contests: Contest[] = [
    {
      ...PAID,
      _id: 'contest-pick-em',
      title: "Pick 'Em",
      type: 'multiLine',
      renderType: 'multiLine',
      scheduled: inHours(3),
      tabs: LINE_TABS,
      questions: byId(lineQuestions(season, 'contest-pick-em')),
      minLegs: {default: 2, flex: 3},
      maxLegs: {default: 6, flex: 6},
    },
    {
      ...PAID,
      _id: 'contest-rondel',
      title: 'Rondel',
      type: 'multiLine',
      renderType: 'wheels',
      scheduled: inHours(3),
      tabs: LINE_TABS,
      questions: byId(lineQuestions(season, 'contest-rondel')),
      minLegs: {default: 2, wheels: 2},
      maxLegs: {default: 2, wheels: 2},
    },
    {
      ...PAID,
      _id: 'contest-corvana',
      title: 'Corvana',
      type: 'squad',
      renderType: 'squad',
      scheduled: inHours(3),
      tabs: [tab('nba'), tab('nfl'), tab('mlb', 'fullGame', 'inactive')],
      questions: byId(squadQuestions(season, 'contest-corvana')),
      maxEntryFee: 5000,
      minLegs: {default: 3},
      maxLegs: {default: 3},
    },
    {
      ...FREE,
      _id: 'contest-score-six',
      title: 'Score Six',
      subtitle: 'Predict the scores',
      renderType: 'gameScore',
      scheduled: inHours(6),
      questions: byId(gameScoreQuestions(season, 'contest-score-six')),
      prizes: [
        {type: 'jackpot', prize: 1_000_000, minEligibleScore: 15},
        {type: 'tournament', prize: 50_000},
      ],
    },
    {
      ...FREE,
      _id: 'contest-sunday-five',
      title: 'Sunday Five',
      subtitle: 'Answer five prompts',
      renderType: 'multiSport',
      scheduled: inHours(18),
      questions: byId(promptQuestions('contest-sunday-five', inHours(18))),
      prizes: [{type: 'tournament', prize: 100_000}],
    },
    {
      ...FREE,
      _id: 'contest-mirell',
      title: 'Mirell Live',
      type: 'progressiveElimination',
      renderType: 'progressiveElimination',
      scheduled: inHours(2),
      questions: new Map(),
      prizes: [{type: 'jackpot', prize: 250_000}],
    },
  ]
  return new Map(contests.map(contest => [contest._id, contest]))
}
