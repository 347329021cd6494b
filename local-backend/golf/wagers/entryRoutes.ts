/*
 * Lets players enter golf contests, place and change wagers, and read entries over HTTP, with
 * royale registration as a GraphQL operation. Each handler finds the player, contest or entry it
 * needs, leaves the rules to the entry and wager functions, and answers with records built from
 * the stored entry. Handlers that enter or add wagers also announce the new entries count of the
 * contest.
 */
import type {FastifyRequest} from 'fastify'
import * as v from 'valibot'
import type {Area, Backend} from '../../Backend'
import {ownerOf, playerOf} from '../../http/bearer'
import {notFound, Refusal} from '../../http/Refusal'
import {asksFor, listOf, read, textOf} from '../../http/read'
import {contestOf, contestWith, GOLF} from '../contests/contestRoutes'
import {addGolfOperations, textsIn} from '../graphql/golfOperations'
import {tellEntriesCount} from '../live'
import {enterLeagues, enterRoyale, entriesIn} from './entries'
import type {Entry} from './entry'
import {placeWagers} from './placeWagers'
import {entryRecord} from './records'

const Odds = v.object({num: v.number(), denom: v.number()})
/**
 * At least one selection is required wherever this is read. Missing groupIds become an empty list,
 * which enterLeagues refuses; the handlers for an existing entry do not look at them.
 */
const Wagers = v.object({
  selections: v.pipe(
    v.array(
      v.object({
        questionId: v.string(),
        choiceId: v.string(),
        amountRisked: v.number(),
        odds: v.optional(Odds),
      }),
    ),
    v.minLength(1),
  ),
  groupIds: v.optional(v.array(v.string()), []),
  extendedFields: v.optional(v.object({seatData: v.unknown()})),
})

function addEntryOperations(backend: Backend): void {
  addGolfOperations(backend, {
    /** The card shows why a registration is refused: that is no failed request. */
    registerForPeltoRoyaleGroups: ({variables, request}) => {
      // This stays outside the try, so a failure to identify the player is not turned into an
      // answer for the card.
      const {id} = playerOf(backend, request)
      const inputs = (variables.inputs ?? {}) as Record<string, unknown>
      try {
        const contest = contestWith(backend, inputs.contestId)
        const {golf} = backend.world
        const entries = textsIn(inputs, 'groupIds').map(groupId =>
          enterRoyale(golf, contest, id, groupId),
        )
        tellEntriesCount(backend, contest.id)
        // One record goes back even when several royales were entered: the first. With no group
        // ids there is none, and createdEntry stays undefined.
        const createdEntry =
          entries[0] && entryRecord(backend.world, contest, entries[0])
        return {registerForPeltoRoyaleGroups: {createdEntry}}
      } catch (error) {
        // Only refusals become an answer; anything else is a real error and must surface as one.
        if (!(error instanceof Refusal)) throw error
        return {registerForPeltoRoyaleGroups: error.body()}
      }
    },
  })
}

export const entryRoutes: Area = (app, backend) => {
  addEntryOperations(backend)

  // The contest is looked up through the entry, so lists that span several contests can use this
  // too.
  const record = (entry: Entry) =>
    entryRecord(backend.world, contestWith(backend, entry.contestId), entry)

  function entryOf(request: FastifyRequest): Entry {
    const {contestId, entryId = ''} = request.params as Record<string, string>
    const entry = backend.world.golf.entries.get(entryId)
    // The entry must belong to the contest in the path. A mismatch looks the same as an unknown
    // id.
    if (!entry || entry.contestId !== contestId) throw notFound('Entry')
    return entry
  }

  // Used by the handlers that change an entry. An unknown entry is refused with notFound first,
  // and somebody else's with 403.
  function ownEntryOf(request: FastifyRequest): Entry {
    const entry = entryOf(request)
    if (entry.userId !== playerOf(backend, request).id) {
      throw new Refusal(403, 'core.4', 'That is another player')
    }
    return entry
  }

  // Both versions share one handler, so a change here applies to the two of them.
  for (const version of ['v4', 'v5']) {
    const path = `/api/${version}/contests/:contestId/entries`
    app.post(path, GOLF, async request => {
      const {id} = playerOf(backend, request)
      const contest = contestOf(backend, request)
      const {groupIds, selections} = read(Wagers, request.body)
      const entry = enterLeagues(
        backend.world.golf,
        contest,
        id,
        groupIds,
        selections,
        backend.now(),
      )
      tellEntriesCount(backend, contest.id)
      return {createdEntry: record(entry)}
    })
  }

  app.post(
    '/api/v1/contests/:contestId/entries/:entryId/wagers',
    GOLF,
    async request => {
      const contest = contestOf(backend, request)
      const entry = ownEntryOf(request)
      const {selections} = read(Wagers, request.body)
      const {golf} = backend.world
      // Adds to the wagers that the entry has, whereas the patch below replaces those on the same
      // questions.
      placeWagers(golf, contest, entry, selections, backend.now())
      tellEntriesCount(backend, contest.id)
      return {updatedEntry: record(entry)}
    },
  )

  /** New selections take the place of open ones on the same questions. */
  app.patch(
    '/api/v4/contests/:contestId/entries/:entryId',
    GOLF,
    async request => {
      const contest = contestOf(backend, request)
      const entry = ownEntryOf(request)
      const {selections, extendedFields} = read(Wagers, request.body)
      const changed = new Set(selections.map(({questionId}) => questionId))
      // The new wagers are tried on a copy with its own array, so the stored entry stays as it was
      // when placeWagers throws. The copy lacks the replaced wagers, which frees their stakes: a
      // single open wager of 20,000 leaves 230,000 of 250,000, the copy has 250,000 again, and a
      // new stake of 30,000 brings it to 220,000.
      const edited = {
        ...entry,
        wagers: entry.wagers.filter(wager => !changed.has(wager.questionId)),
      }
      const {golf} = backend.world
      placeWagers(golf, contest, edited, selections, backend.now())
      // The wagers move over to the stored object, which keeps its identity in the map of entries.
      entry.wagers = edited.wagers
      // A request without seatData, or with null, keeps the earlier value.
      entry.seatData = extendedFields?.seatData ?? entry.seatData
      return {updatedEntry: record(entry)}
    },
  )

  app.get(
    '/api/v1/contests/:contestId/entries/:entryId',
    GOLF,
    async request => ({entry: record(entryOf(request))}),
  )

  app.get(
    '/api/v2/contests/:contestId/entries/users/:userId',
    GOLF,
    async request => {
      const {id} = ownerOf(backend, request)
      const contest = contestOf(backend, request)
      const status = textOf(request.query, 'status')
      // The status is part of the record and not of the stored entry, so it can be filtered only
      // after the mapping.
      return {
        entries: entriesIn(backend.world.golf, contest.id)
          .filter(({userId}) => userId === id)
          .map(record)
          .filter(entry => !status || entry.status === status),
      }
    },
  )

  app.get('/api/v1/contests/entries/users/:userId', async request => {
    const {id} = ownerOf(backend, request)
    const {query} = request
    // Goes through the entries of all contests. The three filters must all agree, and they too
    // work on records because of the status.
    return {
      entries: [...backend.world.golf.entries.values()]
        .filter(({userId}) => userId === id)
        .map(record)
        .filter(
          ({contestId, type, status}) =>
            asksFor(listOf(query, 'contestIds'), contestId) &&
            asksFor(listOf(query, 'entryTypes'), type) &&
            asksFor(listOf(query, 'statuses'), status),
        ),
    }
  })

  app.post(
    '/api/v1/contests/:contestId/groups/entries/bulk_search',
    GOLF,
    async request => {
      const {groupIds} = read(
        v.object({groupIds: v.array(v.string())}),
        request.body,
      )
      const {id} = contestOf(backend, request)
      // An entry that is in several of the wanted groups still comes back once, and an empty list
      // of groups finds nothing.
      const isWanted = (entry: Entry) =>
        entry.groupIds.some(groupId => groupIds.includes(groupId))
      return {
        entries: entriesIn(backend.world.golf, id).filter(isWanted).map(record),
      }
    },
  )
}
