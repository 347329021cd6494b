/*
 * Registers the GraphQL queries that read fantasy contests and their standings. Each query goes
 * through contestIn, which calls on the request's bearer and finds the contest, and then shapes it
 * into the record its screen needs. Questions can be narrowed by status with one filter that
 * several queries share. Squad contests are grouped by league tab and statistic, free ones give a
 * flat list, and the two leaderboard queries work out the standings anew on each request.
 */
import type {Backend} from '../../Backend'
import type {GraphQLRequest} from '../../graphql/operations'
import {administratorOf, bearerOf} from '../../http/bearer'
import {
  QUESTION_SCORING,
  scoreGroupRecord,
  standingsOf,
} from '../entries/standings'
import {leagueIcon, picture, statKey, text} from '../season/serverText'
import {contestWith} from './contestOf'
import type {Contest} from './contests'
import {evergreenRecord} from './evergreenRecord'
import {gameFilters, tabTitle} from './multiLineRecord'
import {TIERS} from './prizes'
import {
  longRunningRecord,
  promptQuestionRecord,
  scoreQuestionRecord,
  squadQuestionRecord,
} from './questionRecords'
import type {Question, SquadQuestion} from './questions'

type Variables = GraphQLRequest['variables']

/**
 * Takes the variables first and gives back a filter for questions. Without a list of statuses each
 * question passes, while an empty list lets none through.
 */
const hasStatus =
  ({questionStatuses}: Variables) =>
  ({status}: Question) =>
    !Array.isArray(questionStatuses) || questionStatuses.includes(status)

/**
 * These words are one part of the key of an explainer text, so their case matters: for nba the key
 * begins with squad.explainer.BASKETBALL, for mlb with squad.explainer.mlb.
 */
const EXPLAINED: Record<string, string> = {
  nba: 'BASKETBALL',
  nfl: 'FOOTBALL',
  mlb: 'mlb',
}

function squadStatistic(
  contest: Contest,
  league: string,
  statistic: string,
  questions: SquadQuestion[],
) {
  // The same key serves as the label and is put into the section title as a parameter.
  const statText = statKey(league, statistic)
  return {
    statistic,
    statLabel: {i18nKey: statText},
    title: text('squad.statSection.title', {statText}),
    explainer: text(`squad.explainer.${EXPLAINED[league]}.${statistic}`),
    gameFilters: gameFilters(questions),
    minLegs: contest.minLegs.default,
    maxLegs: contest.maxLegs.default,
    minEntryFee: contest.minEntryFee,
    maxEntryFee: contest.maxEntryFee,
    prizeInfo: {tiers: TIERS.map(({tier, multiplier}) => ({tier, multiplier}))},
    questions: questions.map(squadQuestionRecord),
  }
}

function squadRecord(contest: Contest, variables: Variables) {
  // Only squad questions have the statistic that the sections are grouped by, and the filter
  // narrows the type as well.
  const all = [...contest.questions.values()].filter(
    question => question.kind === 'squad',
  )
  // The unfiltered list is kept beside this one, because the order of the statistics is taken from
  // it. If all holds points, rebounds, points and the first question is filtered out, the order is
  // still points, rebounds; taken from the filtered list it would turn round.
  const questions = all.filter(hasStatus(variables))
  const {_id, status, title, renderType} = contest
  return {
    _id,
    status,
    title,
    renderType,
    productIds: ['pelto'],
    sections: contest.tabs.map(tab => {
      // A tab stays in the answer even when none of its questions pass the filter; its list of
      // statistics is then empty.
      const own = questions.filter(({league}) => league === tab.league)
      // They keep their order when a question goes.
      const statistics = [
        ...new Set(all.map(({statistic}) => statistic)),
      ].filter(statistic =>
        own.some(question => question.statistic === statistic),
      )
      // The statistics come from all leagues, and those without a question in this tab have been
      // dropped by now, so no section is empty.
      return {
        league: tab.league,
        status: tab.status,
        tabTitle: tabTitle(tab),
        icon: leagueIcon(tab.league),
        statistics: statistics.map(statistic =>
          squadStatistic(
            contest,
            tab.league,
            statistic,
            own.filter(question => question.statistic === statistic),
          ),
        ),
      }
    }),
  }
}

function freeContestRecord(contest: Contest) {
  const {_id, type, title, renderType, scheduled, prizes} = contest
  return {
    _id,
    type,
    title,
    renderType,
    scheduled: scheduled.toISOString(),
    prize: prizes,
    questionScoring: QUESTION_SCORING,
    howToPlay: {
      contestLogo: picture(`/contests/${_id}-logo.svg`),
      exampleImage: picture(`/contests/${_id}-example.svg`),
      backgroundColor: '#1B4966',
    },
    questions: [...contest.questions.values()].flatMap<object>(question => {
      if (question.kind === 'gameScore') return scoreQuestionRecord(question)
      if (question.kind === 'prompt') return promptQuestionRecord(question)
      // An empty array adds nothing to the result of flatMap, so questions of other kinds are left
      // out without leaving a gap.
      return []
    }),
  }
}

export function addContestQueries(backend: Backend): void {
  const contestIn = ({request, variables}: GraphQLRequest) => {
    // The result is not used: the call stands here for what it demands of the request, and comes
    // before the contest is looked up.
    bearerOf(backend, request)
    // The contest may be named by either variable, and id wins when both are given. The fallback
    // applies to null and undefined only.
    return contestWith(backend, variables.id ?? variables.contestId)
  }
  // Two operations share this, and both get their answer under pickEmContest.
  const free = (asked: GraphQLRequest) => ({
    pickEmContest: freeContestRecord(contestIn(asked)),
  })
  // Both leaderboard queries start from this, so a single score group is taken from the same
  // standings as the whole board.
  const leaderboard = (asked: GraphQLRequest) => {
    const contest = contestIn(asked)
    const groups = standingsOf(backend.world, contest)
    return {contest, groups}
  }

  backend.operations.add({
    PickEmContest: free,
    GameScoreContest: free,

    SquadContest: asked => ({
      squadContest: squadRecord(contestIn(asked), asked.variables),
    }),

    EvergreenContest: asked => ({
      contest: evergreenRecord(contestIn(asked), hasStatus(asked.variables)),
    }),

    LongRunningQuestions: asked => {
      // This query asks for an administrator, and does so before the contest is looked up.
      administratorOf(backend, asked.request)
      const {questions} = contestIn(asked)
      return {
        questions: [...questions.values()]
          .filter(hasStatus(asked.variables))
          .map(longRunningRecord),
      }
    },

    Leaderboard: asked => {
      const {contest, groups} = leaderboard(asked)
      // These three are handed back as they were asked; the standings depend on the world and the
      // contest alone.
      const {type, groupId, pass} = asked.variables
      return {
        leaderboard: {
          type,
          groupId,
          pass,
          contestId: contest._id,
          scoreGroups: groups.map(group =>
            scoreGroupRecord(backend.world, group, contest),
          ),
        },
      }
    },

    LeaderboardScoreGroup: asked => {
      const {contest, groups} = leaderboard(asked)
      // The score is compared strictly and without conversion, unlike in the elimination
      // leaderboard, which turns text into a number first. If no group has that score, the field
      // below is undefined and no refusal is thrown.
      const group = groups.find(({score}) => score === asked.variables.score)
      return {
        leaderboardScoreGroup:
          group && scoreGroupRecord(backend.world, group, contest),
      }
    },
  })
}
