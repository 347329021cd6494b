/*
 * Lets clients read golf contests, questions, choices, scoreboards, prizes and entry counts. REST
 * routes and GraphQL operations share two helpers, contestsFor and questionsFor, which turn the
 * stored objects into records and then filter these by id, status and label. Single items go
 * through the same helpers with one id and become a not-found refusal when nothing is left. All of
 * it reads the golf world and changes nothing there.
 */
import type {FastifyRequest} from 'fastify'
import type {Area, Backend} from '../../Backend'
import {notFound} from '../../http/Refusal'
import {asksFor, listOf} from '../../http/read'
import {addGolfOperations, textIn, textsIn} from '../graphql/golfOperations'
import {trifectaRecord} from '../home/trifecta'
import {entriesCountByGroup} from '../wagers/entries'
import type {Contest} from './contest'
import {contestRecord, questionRecord} from './records'
import {scoreboardRecord} from './scoreboard'

/**
 * Route option for Fastify: a route with it matches only requests whose game constraint is golf,
 * so another game can use the same path.
 */
export const GOLF = {constraints: {game: 'golf'}}

export function contestWith(backend: Backend, id: unknown): Contest {
  // A missing id becomes the text "undefined", finds no contest and ends in the same refusal as an
  // unknown one.
  const contest = backend.world.golf.contests.get(String(id))
  if (!contest) throw notFound('Contest', 'contest.19')
  return contest
}

/** The contest that the path of a request names. */
export const contestOf = (backend: Backend, request: FastifyRequest) =>
  contestWith(backend, (request.params as {contestId?: string}).contestId)

/**
 * A field left out puts no condition on the records: the prizes route passes {} to get every
 * contest.
 */
type Wanted = {ids?: string[]; statuses?: string[]; labels?: string[]}

/**
 * All three conditions must hold. The labels of a record are handed over together, unlike its
 * single id and status.
 */
const fits = (
  {_id, status, labels}: {_id: string; status: string; labels: string[]},
  wanted: Wanted,
) =>
  asksFor(wanted.ids ?? [], _id) &&
  asksFor(wanted.statuses ?? [], status) &&
  asksFor(wanted.labels ?? [], ...labels)

/**
 * Contests and trifectas come out as one list. The filter runs on the finished records, since it
 * needs their _id, status and labels in a common form.
 */
function contestsFor(backend: Backend, wanted: Wanted) {
  const {golf} = backend.world
  const now = backend.now()
  return [
    ...[...golf.contests.values()].map(one => contestRecord(golf, one, now)),
    ...[...golf.trifectas.values()].map(trifectaRecord),
  ].filter(contest => fits(contest, wanted))
}

function questionsFor(backend: Backend, contest: Contest, wanted: Wanted) {
  const {golfers} = backend.world.golf
  // Read once, so that all questions of an answer are judged at the same moment.
  const now = backend.now()
  return [...contest.questions.values()]
    .map(question => questionRecord(golfers, contest, question, now))
    .filter(question => fits(question, wanted))
}

function addContestOperations(backend: Backend): void {
  // Three operations share this resolver and differ only in name.
  const contests = ({variables}: {variables: Record<string, unknown>}) => ({
    contests: contestsFor(backend, {
      ids: textsIn(variables, 'ids'),
      statuses: textsIn(variables, 'statuses'),
    }),
  })

  addGolfOperations(backend, {
    GetContests: contests,
    GetUpdatedContest: contests,
    GetContestForContestSSE: contests,

    GetQuestions: ({variables}) => {
      // Here ids names contests, while questionIds names the questions within them.
      const ids = textsIn(variables, 'ids')
      const wanted = {
        ids: textsIn(variables, 'questionIds'),
        statuses: textsIn(variables, 'questionStatuses'),
        labels: textsIn(variables, 'questionLabels'),
      }
      // The document names these two statuses itself.
      const open = contestsFor(backend, {ids, statuses: ['active', 'upcoming']})
      return {
        contests: open.flatMap(({_id}) => {
          // The list also holds trifectas, which aren't in this map. They give an empty list,
          // which flatMap drops.
          const contest = backend.world.golf.contests.get(_id)
          if (!contest) return []
          return {_id, questions: questionsFor(backend, contest, wanted)}
        }),
      }
    },

    GetQuestionChoices: ({variables}) => {
      const contest = contestWith(backend, variables.contestId)
      // The single id is wrapped in a list to fit the filter. An id that matches nothing gives a
      // contest without questions, not an error.
      const ids = [textIn(variables, 'questionId')]
      const questions = questionsFor(backend, contest, {ids})
      return {
        contests: [
          {
            _id: contest.id,
            questions: questions.map(({_id, choices}) => ({
              _id,
              choices: choices.map(choice => ({...choice, raw: choice})),
            })),
          },
        ],
      }
    },
  })
}

export const contestRoutes: Area = (app, backend) => {
  addContestOperations(backend)

  app.get('/api/v4/contests', async ({query}) => ({
    contests: contestsFor(backend, {
      ids: listOf(query, 'contestIds'),
      statuses: listOf(query, 'statuses'),
      labels: listOf(query, 'labels'),
    }),
  }))

  app.get('/api/v2/contests/:contestId', GOLF, async request => {
    const {contestId} = request.params as {contestId: string}
    // Goes through contestsFor and not contestWith, so the id of a trifecta is found as well.
    const [contest] = contestsFor(backend, {ids: [contestId]})
    if (!contest) throw notFound('Contest', 'contest.19')
    return {contest}
  })

  app.get('/api/v2/contests/:contestId/questions', GOLF, async request => {
    const {query} = request
    return {
      questions: questionsFor(backend, contestOf(backend, request), {
        ids: listOf(query, 'questionIds'),
        statuses: listOf(query, 'statuses'),
        labels: listOf(query, 'labels'),
      }),
    }
  })

  app.get('/api/v2/contests/:contestId/choices', GOLF, async request => {
    const wanted = listOf(request.query, 'choiceIds')
    // The questions aren't filtered, because the wanted ids are those of choices and may lie in
    // any question of the contest.
    const questions = questionsFor(backend, contestOf(backend, request), {})
    const choices = questions.flatMap(question => question.choices)
    return {choices: choices.filter(({_id}) => asksFor(wanted, _id))}
  })

  // The pass, scope and view in the path are ignored: the answer is the question as it stands now.
  const questionAnswer = async (request: FastifyRequest) => {
    const {questionId} = request.params as {questionId: string}
    const contest = contestOf(backend, request)
    const [question] = questionsFor(backend, contest, {ids: [questionId]})
    if (!question) throw notFound('Question', 'contest.18')
    return {question, choices: question.choices}
  }
  const base = '/api/v2/contests/:contestId/questions/:questionId/:pass/p'
  // Registers the same handler under four paths, with and without scope and view.
  for (const detail of [
    '',
    '/scope/:scope',
    '/view/:view',
    '/scope/:scope/view/:view',
  ]) {
    app.get(`${base}${detail}/question.json`, GOLF, questionAnswer)
  }

  app.get(
    '/api/v1/contests/:contestId/passes/:pass/scoreboards.json',
    GOLF,
    async request => {
      const {pass} = request.params as {pass: string}
      const contest = contestOf(backend, request)
      // The pass arrives as text but is counted from 1 as a number. The scoreboard comes in a list
      // of one.
      return {scoreboards: [scoreboardRecord(contest, Number(pass))]}
    },
  )

  app.get<{Params: {gameId: string}}>(
    '/api/v1/games/:gameId/scoreboards',
    async request => {
      // Only a -game at the very end is cut off: "abc-game" becomes "abc", and an id without it
      // stays as it is.
      const contestId = request.params.gameId.replace(/-game$/, '')
      const contest = contestWith(backend, contestId)
      // Passes are numbered from 1, so the length of the list names the latest one: 3 after three
      // passes, and 0 before the first.
      return {scoreboards: [scoreboardRecord(contest, contest.passes.length)]}
    },
  )

  // The prizes of all contests and trifectas in one flat list, with no mark of where each came
  // from.
  app.get('/api/v1/prizes', async () => ({
    prizes: contestsFor(backend, {}).flatMap(({prizes}) => prizes),
  }))

  app.get('/api/v1/contests/:contestId/entriesCounts', GOLF, async request => {
    const {id} = contestOf(backend, request)
    const wanted = listOf(request.query, 'groupIds')
    const counts = entriesCountByGroup(backend.world.golf, id)
    // Without groupIds the counts go out as they are. With them, each named group gets a number:
    // asking for a and b when only a has 4 entries gives 4 and 0.
    return {
      entriesCountByGroup:
        wanted.length === 0
          ? counts
          : Object.fromEntries(
              wanted.map(group => [group, counts[group] ?? 0]),
            ),
    }
  })
}
