/*
 * Registers one route for each limit that players set for themselves. The handlers come from one
 * factory, which ties a field of the wallet's limits to the code of its refusal. Each compares the
 * new limit with the stored one before writing it.
 */
import type {FastifyRequest} from 'fastify'
import type {Area} from '../../Backend'
import {ownerOf} from '../../http/bearer'
import {Refusal} from '../../http/Refusal'
import {read} from '../../http/read'
import {walletOf} from '../player'
import {Limit} from './amounts'
import type {Limits} from './wallet'

/** What players set against themselves may be tightened, not loosened. */
export const limits: Area = (app, backend) => {
  const set = (name: keyof Limits, refusal: string) => {
    return async (request: FastifyRequest) => {
      const {id} = ownerOf(backend, request)
      const {limit} = read(Limit, request.body)
      const wallet = walletOf(backend, id)
      const current = wallet.limits[name]
      // Null means no limit, so from null any limit is accepted. From 5,000 a change to 4,000 or
      // again to 5,000 passes, while 6,000 and null count as looser.
      const isLooser = current !== null && (limit === null || limit > current)
      if (isLooser) {
        throw new Refusal(400, refusal, 'Not looser within 90 days')
      }
      wallet.limits[name] = limit
      return {}
    }
  }

  app.post(
    '/api/v1/restrictions/users/:userId/monthly-deposit-limit',
    set('monthlyDeposits', 'payments.29'),
  )
  app.post(
    '/api/v1/contests/users/:userId/global-entry-fee-limit',
    set('entryFee', 'contest.111'),
  )
  app.post(
    '/api/v1/contests/users/:userId/global-weekly-entry-limit',
    set('weeklyEntries', 'contest.111'),
  )
}
