/*
 * Gives administrators routes that change or delete the questions of a contest, singly or by
 * group. A handler first resolves its questions through questionOf or groupOf, which also check
 * the caller, and then reads the body where it has one. It changes the question objects in place,
 * so whoever looks in the same contest next sees the change. Publishing comes last, because the
 * messages carry values read from the changed questions.
 */
import type {FastifyRequest} from 'fastify'
import * as v from 'valibot'
import type {Area} from '../../Backend'
import {administratorOf} from '../../http/bearer'
import {notFound} from '../../http/Refusal'
import {read, textOf} from '../../http/read'
import {contestOf} from './contestOf'
import type {Question, QuestionStatus} from './questions'

/**
 * The type annotation catches a wrong name here but not a missing one: a status added to
 * QuestionStatus must be added to this list too, or requests can't set it.
 */
const STATUSES: QuestionStatus[] = [
  'created',
  'available',
  'suspended',
  'locked',
  'resolved',
  'canceled',
  'verified',
]

/**
 * The options are tried in order and unknown keys are dropped, so a body with a valid newStatus as
 * well as a newTrackingStatus keeps newStatus alone.
 */
const NewStatus = v.union([
  v.object({newStatus: v.picklist(STATUSES)}),
  v.object({newTrackingStatus: v.string()}),
])
const LockChange = v.object({
  lockBehavior: v.object({
    details: v.object({lockTime: v.pipe(v.string(), v.isoTimestamp())}),
  }),
})
/**
 * Every part is optional, so an empty body passes, changes nothing and is still published as an
 * update.
 */
const Update = v.object({
  productIds: v.optional(v.array(v.string())),
  promotionalLines: v.optional(
    v.object({type: v.string(), isActive: v.boolean()}),
  ),
  lockBehavior: v.optional(LockChange.entries.lockBehavior),
})

/** The administrators' changes of questions, told to everybody who listens. */
export const questionTools: Area = (app, backend) => {
  // Call this after the change, since the status is read from the question at that moment.
  function tell(question: Question, event: string): void {
    const {contestId, id, status} = question
    backend.streams.publish({
      kind: 'contest',
      event,
      data: {contestId, questionId: id, newStatus: status},
      interest: contestId,
    })
  }

  function tellContest(contestId: string, event: string, data: object): void {
    const {streams} = backend
    streams.publish({
      kind: 'contest',
      event,
      data: {contestId, ...data},
      interest: contestId,
    })
    // This second message names no interest and carries the contest's id alone; the details go out
    // in the first one.
    streams.publish({
      kind: 'clientBackend',
      event: 'cbeContestUpdated',
      data: {contestId},
    })
  }

  // The administrator check runs before the lookups, so its refusal comes ahead of one about a
  // missing contest or question.
  const questionOf = (request: FastifyRequest): Question => {
    administratorOf(backend, request)
    const {questionId} = request.params as {questionId: string}
    const question = contestOf(backend, request).questions.get(questionId)
    if (!question) throw notFound('Question', 'contest.18')
    return question
  }

  // A group that matches no question gives an empty list rather than a refusal.
  const groupOf = (request: FastifyRequest) => {
    administratorOf(backend, request)
    const contest = contestOf(backend, request)
    const group = textOf(request.query, 'questionGroupIdentifier')
    const questions = [...contest.questions.values()].filter(
      ({groupId}) => groupId === group,
    )
    return {contest, group, questions}
  }

  function setStatus(
    questions: Question[],
    change: v.InferOutput<typeof NewStatus>,
  ): void {
    for (const question of questions) {
      // The two fields are independent: a tracking status leaves the status that decides about
      // picking as it was.
      if ('newStatus' in change) question.status = change.newStatus
      else question.trackingStatus = change.newTrackingStatus
    }
  }

  const base = '/api/v3/contests/:contestId/questions/:questionId'

  app.patch(`${base}/status`, async request => {
    const question = questionOf(request)
    // The body is read before setStatus runs, so a refused body leaves the question untouched.
    setStatus([question], read(NewStatus, request.body))
    tell(question, 'questionUpdated')
    tellContest(question.contestId, 'contestUpdated', {})
    return {}
  })

  app.patch(base, async request => {
    const question = questionOf(request)
    const {productIds, promotionalLines, lockBehavior} = read(
      Update,
      request.body,
    )
    if (lockBehavior) {
      question.lockTime = new Date(lockBehavior.details.lockTime)
    }
    if (productIds) question.productIds = productIds
    // Promotions exist on lines alone; for other kinds this part of the body is skipped without a
    // refusal.
    if (promotionalLines && question.kind === 'line') {
      question.promotion = promotionalLines
    }
    tell(question, 'questionUpdated')
    return {}
  })

  app.delete(
    '/api/v2/contests/:contestId/questions/:questionId',
    async request => {
      const question = questionOf(request)
      contestOf(backend, request).questions.delete(question.id)
      // The question has left the map, but this reference still holds its id and last status for
      // the message.
      tell(question, 'questionDeleted')
      return {}
    },
  )

  app.patch(
    '/api/v1/contests/:contestId/questions/bulk-patch',
    async request => {
      const {contest, group, questions} = groupOf(request)
      const {lockBehavior} = read(LockChange, request.body)
      const lockTime = new Date(lockBehavior.details.lockTime)
      // All questions of the group share this one Date, so replace a lockTime later instead of
      // altering it in place.
      for (const question of questions) question.lockTime = lockTime
      tellContest(contest._id, 'bulkQuestionsUpdated', {
        questionGroupIdentifier: group,
      })
      return {}
    },
  )

  app.patch(
    '/api/v1/contests/:contestId/questions/bulk-status-change',
    async request => {
      const {contest, group, questions} = groupOf(request)
      setStatus(questions, read(NewStatus, request.body))
      // Read after setStatus, so a newStatus is already on the first question; an empty group
      // gives undefined.
      tellContest(contest._id, 'bulkQuestionStatusUpdated', {
        questionGroupIdentifier: group,
        newStatus: questions[0]?.status,
      })
      return {}
    },
  )
}
