/*
 * Registers read-only HTTP routes that show contests and their questions. A handler first calls
 * `bearerOf`, or `administratorOf` for the verification list, and ignores the result, so that call
 * can stop a request only by throwing. It then fetches the contest, from the whole request on the
 * v2 routes or by path id on the v1 routes, and maps the stored questions to plain JSON. The
 * multi-line shapes come from the record modules, while the small v2 shapes are built in place.
 */
import type {Area} from '../../Backend'
import {administratorOf, bearerOf} from '../../http/bearer'
import {notFound} from '../../http/Refusal'
import {listOf, textOf} from '../../http/read'
import {contestOf, contestWith} from './contestOf'
import type {Contest} from './contests'
import {lineQuestionsOf, multiLineRecord, questionRow} from './multiLineRecord'
import {verificationRecord} from './questionRecords'
import {choicesOf, type QuestionStatus} from './questions'

/**
 * Shared route options that tie the v2 paths to the 'fantasy' game constraint. The v1 routes are
 * registered without it.
 */
const FANTASY = {constraints: {game: 'fantasy'}}

/**
 * Replaces the question map with its keys, since a `Map` would serialise to an empty object, and
 * leaves `tabs` out of the answer.
 */
const contestRecord = ({
  questions,
  scheduled,
  tabs: _,
  ...contest
}: Contest) => ({
  ...contest,
  scheduled: scheduled.toISOString(),
  questionIds: [...questions.keys()],
})

export const contestRoutes: Area = (app, backend) => {
  app.get('/api/v2/contests/:contestId', FANTASY, async request => {
    bearerOf(backend, request)
    return contestRecord(contestOf(backend, request))
  })

  app.get('/api/v2/contests/:contestId/questions', FANTASY, async request => {
    bearerOf(backend, request)
    const {questions} = contestOf(backend, request)
    // The answer follows the order of the requested ids, and an id this contest doesn't hold is
    // dropped rather than refused.
    const wanted = listOf(request.query, 'questionIds')
    return {
      questions: wanted.flatMap(id => {
        const question = questions.get(id)
        return question ? {_id: id, status: question.status} : []
      }),
    }
  })

  app.get('/api/v2/contests/:contestId/choices', FANTASY, async request => {
    bearerOf(backend, request)
    const {questions} = contestOf(backend, request)
    const wanted = new Set(listOf(request.query, 'choiceIds'))
    // Here the order is that of the contest, not of the request, and a choice id asked for twice
    // appears once because `wanted` is a set.
    return {
      choices: [...questions.values()]
        .flatMap(choicesOf)
        .filter(({id}) => wanted.has(id))
        .map(({id, multiplier, probability}) => ({
          _id: id,
          status: 'available',
          choiceData: {multiplier, probability},
        })),
    }
  })

  type ById = {Params: {id: string; questionId: string}}
  // The cast checks nothing at run time. Other text passes through and simply matches no question
  // unless it equals a stored status.
  const statusIn = (query: unknown, name: string) =>
    (textOf(query, name) ?? 'available') as QuestionStatus

  app.get<ById>('/api/v1/contests/multiLine/:id', async request => {
    bearerOf(backend, request)
    const contest = contestWith(backend, request.params.id)
    const status = statusIn(request.query, 'questionStatus')
    return {data: {multiLineContest: multiLineRecord(contest, status)}}
  })

  app.get<ById>('/api/v1/contests/multiLine/:id/:questionId', async request => {
    bearerOf(backend, request)
    const {id, questionId} = request.params
    const status = statusIn(request.query, 'status')
    const contest = contestWith(backend, id)
    // Id and status must both match, so a question that exists in another status is also answered
    // as not found.
    const question = lineQuestionsOf(contest).find(
      known => known.id === questionId && known.status === status,
    )
    if (!question) throw notFound('Question', 'contest.18')
    const isWheel = contest.renderType === 'wheels'
    return {question: questionRow(question, isWheel)}
  })

  app.get<ById>('/api/v1/admin/contests/:id/verification', async request => {
    administratorOf(backend, request)
    const contest = contestWith(backend, request.params.id)
    return {
      questions: lineQuestionsOf(contest)
        .filter(({status}) => status === 'resolved')
        .map(verificationRecord),
    }
  })
}
