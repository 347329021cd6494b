/*
 * Answers what a set of picks would pay and how much may still be staked on it, without storing an
 * entry. The handlers identify the caller, find the contest and turn the selections into picks
 * before they calculate. Entering calculates prizes and thresholds again with the same functions
 * and refuses a quote that differs, so both sides must keep sharing them.
 */
import * as v from 'valibot'
import type {Area} from '../../Backend'
import {GROUP_ID} from '../../configuration/document'
import {bearerOf, ownerOf} from '../../http/bearer'
import {read} from '../../http/read'
import {maximumFee} from '../entries/enter'
import {contestOf} from './contestOf'
import {picksOf, prizesFor, thresholdsFor} from './prizes'

const Asked = v.object({
  groupIds: v.optional(v.array(v.string()), [GROUP_ID]),
  selections: v.record(v.string(), v.unknown()),
})

/** What the app asks before it sends an entry. */
export const quotes: Area = (app, backend) => {
  // Each group gets the same answer object: ['a', 'b'] becomes {a: answer, b: answer}.
  const perGroup = <Answer>(groupIds: string[], answer: Answer) =>
    Object.fromEntries(groupIds.map(groupId => [groupId, answer]))

  app.post('/api/v1/contests/:contestId/entries/prizes', async request => {
    bearerOf(backend, request)
    const contest = contestOf(backend, request)
    const {groupIds, selections} = read(Asked, request.body)
    const prizes = prizesFor(contest, picksOf(contest, selections))
    return {
      prizesPerGroup: perGroup(groupIds, prizes),
      correlationFactorPerPrizeType: {default: 1, flex: 1, wheels: 1},
    }
  })

  app.post('/api/v1/contests/:contestId/entries/thresholds', async request => {
    bearerOf(backend, request)
    const contest = contestOf(backend, request)
    const {groupIds, selections} = read(Asked, request.body)
    const thresholds = thresholdsFor(picksOf(contest, selections))
    return {thresholdsPerGroup: perGroup(groupIds, thresholds)}
  })

  app.post(
    '/api/v1/contests/:contestId/prizeTypes/:prizeType/entries/paytables',
    async request => {
      bearerOf(backend, request)
      const contest = contestOf(backend, request)
      const {groupIds, selections} = read(Asked, request.body)
      const prizes = prizesFor(contest, picksOf(contest, selections))
      return {paytables: perGroup(groupIds, prizes)}
    },
  )

  app.post(
    '/api/v1/contests/:contestId/restrictions/users/:userId/max-entry-fee',
    async request => {
      const {id} = ownerOf(backend, request)
      const contest = contestOf(backend, request)
      const {selections} = read(Asked, request.body)
      const picks = picksOf(contest, selections)
      // This is the function that entering checks against, so the answer already leaves out what
      // identical entries have staked, and is 0 once nothing remains.
      return {maxEntryFee: maximumFee(backend, contest, id, picks)}
    },
  )
}
