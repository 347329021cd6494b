/*
 * Registers the routes through which players enter contests, change their free answers and read
 * entries back. Bodies are read through the valibot schemas at the top, enterFree and enterPaid
 * make the entries, and entryRecord or spinRecord turns them into what is sent. The lists are
 * drawn from the world's one map of entries, filtered and sorted anew for each request, so they
 * need no upkeep when an entry changes.
 */
import type {FastifyRequest} from 'fastify'
import * as v from 'valibot'
import type {Area} from '../../Backend'
import {administratorOf, bearerOf, playerOf} from '../../http/bearer'
import {pageWithHeaders} from '../../http/paging'
import {notFound, Refusal} from '../../http/Refusal'
import {listOf, pageOf, read} from '../../http/read'
import {contestOf} from '../contests/contestOf'
import {MAXIMUM_MULTIPLIER} from '../contests/wheel'
import {playerForMoney} from '../player'
import {WholeCents} from '../wallet/amounts'
import {checkAnswers, enterFree, enterPaid} from './enter'
import type {Entry} from './entry'
import {entryRecord, spinRecord} from './entryRecord'

/**
 * Only the nesting is checked here: the innermost values may be anything, which is why they stay
 * unknown.
 */
const Answers = v.record(v.string(), v.record(v.string(), v.unknown()))
const Threshold = v.object({
  tier: v.number(),
  multiplier: v.number(),
  start: v.number(),
  end: v.optional(v.number()),
})
/**
 * A body without a prizeType counts as 'default'. The prizes of a group are let through as
 * unknown, so their shape is not settled by this schema.
 */
const PaidEntry = v.object({
  selections: Answers,
  groupIds: v.array(v.string()),
  entryFee: WholeCents,
  prizeType: v.optional(v.picklist(['default', 'flex', 'wheels']), 'default'),
  prizesPerGroup: v.optional(v.record(v.string(), v.unknown())),
  thresholdsPerGroup: v.optional(v.record(v.string(), v.array(Threshold))),
})
const FreeEntry = v.object({selections: Answers})

const CODES = {verify: 'contest.131', locate: 'contest.130'}
const FANTASY = {constraints: {game: 'fantasy'}}

const newestFirst = (one: Entry, other: Entry) =>
  other.createdAt.getTime() - one.createdAt.getTime()

export const entryRoutes: Area = (app, backend) => {
  const entriesOf = (userId: string) =>
    [...backend.world.fantasy.entries.values()]
      .filter(entry => entry.userId === userId)
      .sort(newestFirst)

  const record = (entry: Entry) => entryRecord(backend.world, entry)

  // The entry must belong to the contest in the path. An existing id under another contest gets
  // the same refusal as an unknown one. Who owns the entry is left to the caller, as the patch
  // route does.
  const entryOf = (request: FastifyRequest): Entry => {
    const {entryId} = request.params as {entryId: string}
    const entry = backend.world.fantasy.entries.get(entryId)
    if (!entry || entry.contest !== contestOf(backend, request)) {
      throw notFound('Entry', 'contest.23')
    }
    return entry
  }

  app.post('/api/v5/contests/:contestId/entries', FANTASY, async request => {
    const contest = contestOf(backend, request)
    // Free contests have a smaller body and involve no wallet, so they are done before
    // playerForMoney is asked.
    if (contest.type === 'pickEm') {
      const {selections} = read(FreeEntry, request.body)
      const player = playerOf(backend, request)
      return {
        createdEntry: record(enterFree(backend, player, contest, selections)),
      }
    }
    // Asked before the body is read, so a refusal over the player comes ahead of a complaint about
    // the body.
    const {player, wallet} = playerForMoney(backend, request, CODES)
    const asked = read(PaidEntry, request.body)
    // Only the first group counts: prizes and thresholds listed under other group ids are ignored.
    const [groupId = ''] = asked.groupIds
    const entry = enterPaid(backend, player, wallet, {
      contest,
      selections: asked.selections,
      fee: asked.entryFee,
      prizeType: asked.prizeType,
      prizes: asked.prizesPerGroup?.[groupId],
      thresholds: asked.thresholdsPerGroup?.[groupId],
    })
    return {createdEntry: record(entry)}
  })

  app.patch(
    '/api/v4/contests/:contestId/entries/:entryId',
    FANTASY,
    async request => {
      const player = playerOf(backend, request)
      const entry = entryOf(request)
      const {selections} = read(FreeEntry, request.body)
      if (entry.userId !== player.id) {
        throw new Refusal(403, 'contest.28', 'That is another player')
      }
      // Answers may change only while the entry is 'upcoming'. finishFreeContests closes it, and
      // from then on this refuses.
      if (entry.status !== 'upcoming') {
        throw new Refusal(400, 'contest.17', 'The contest has started')
      }
      // Checked before the assignment, so answers that are refused with an error leave the old
      // ones in place. The new answers replace the old as a whole; a question left out loses its
      // earlier answer.
      checkAnswers(entry.contest, selections)
      entry.answers = selections
      return {}
    },
  )

  app.get(
    '/api/v1/contests/:contestId/entries/:entryId',
    FANTASY,
    async request => {
      bearerOf(backend, request)
      const entry = record(entryOf(request))
      // Each successful read uses up one queued status, in order, and once the queue is empty the
      // entry's own shows again. Only entryStatus is replaced, while status keeps the stored
      // value. A failed lookup throws earlier and uses up nothing.
      const told = backend.world.fantasy.outcomes.entryReads.shift()
      return {entry: told ? {...entry, entryStatus: told} : entry}
    },
  )

  app.get(
    '/api/v1/contests/:contestId/entry/:entryId',
    FANTASY,
    async request => {
      bearerOf(backend, request)
      return {entry: record(entryOf(request))}
    },
  )

  type ByUser = {Params: {userId: string}}

  /** Administrators look into everybody's. */
  const checkReader = (request: FastifyRequest<ByUser>) => {
    // The result of administratorOf is not looked at, so it can only stop the request by throwing.
    if (playerOf(backend, request).id !== request.params.userId) {
      administratorOf(backend, request)
    }
  }

  app.get<ByUser>('/api/v1/entries/user/:userId/live', async request => {
    checkReader(request)
    const {query, params} = request
    const statuses = listOf(query, 'statuses')
    const types = listOf(query, 'entryTypes')
    // An entry has to match both lists, so an empty list of statuses or types finds nothing.
    const entries = entriesOf(params.userId).filter(
      ({status, contest}) =>
        statuses.includes(status) && types.includes(contest.type),
    )
    return {entries: entries.map(record)}
  })

  // A 'rejected' entry does not count as over and stays out of the history.
  const isOver = ({status}: Entry) =>
    status === 'closed' || status === 'canceled'

  app.get<ByUser>(
    '/api/v1/entries/user/:userId/history',
    async (request, reply) => {
      checkReader(request)
      const {query, params} = request
      const types = listOf(query, 'entryTypes')
      const over = entriesOf(params.userId).filter(
        entry => isOver(entry) && types.includes(entry.contest.type),
      )
      // Paging comes after filtering and sorting, so the totals cover the whole history while only
      // the entries of this page are turned into records.
      const page = pageWithHeaders(reply, over, pageOf(query, 25))
      return {
        entries: page.items.map(record),
        _metaData: {
          hasMoreResults: page.hasMoreResults,
          totalPages: page.totalPages,
        },
      }
    },
  )

  // Unlike the history above, this takes free entries of any status and does not page them.
  app.get<ByUser>('/api/v1/entries/user/:userId/ftp-history', async request => {
    checkReader(request)
    const free = entriesOf(request.params.userId).filter(
      ({contest}) => contest.type === 'pickEm',
    )
    return {entries: free.map(record)}
  })

  // Comparing two booleans lets one filter serve both lists: true keeps the wheels, false
  // everything else, won free entries included. Sorting comes before the cut, so these are the 25
  // newest.
  const wins = (isSpin: boolean) =>
    [...backend.world.fantasy.entries.values()]
      .filter(
        ({result, prizeType}) =>
          result === 'win' && (prizeType === 'wheels') === isSpin,
      )
      .sort(newestFirst)
      .slice(0, 25)

  app.get('/api/v1/community/wins', async request => {
    bearerOf(backend, request)
    return {entries: wins(false).map(record)}
  })

  app.get('/api/v1/community/spins', async request => {
    bearerOf(backend, request)
    const {world} = backend
    // The first wheels contest in the map's order that is not closed; without one, contest is
    // undefined in the answer.
    const contest = [...world.fantasy.contests.values()].find(
      ({renderType, status}) => renderType === 'wheels' && status !== 'closed',
    )
    return {
      entries: wins(true).map(entry => spinRecord(world, entry, backend.now())),
      contest: contest && {
        contestId: contest._id,
        title: contest.title,
        maxMultiplier: MAXIMUM_MULTIPLIER,
      },
    }
  })
}
