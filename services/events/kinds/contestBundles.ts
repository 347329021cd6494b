/*
 * Defines the field bundles from which the contest, prize and win events are put together.
 * Identifiers are kept apart from details, so that a deletion can carry an id alone while a
 * creation or update carries both. Field rows used by several bundles are built once and shared,
 * so a change to such a row reaches each bundle that uses it.
 */
import {defineBundle} from '../EventBundle'
import {id, long, oneOf, text, timestamp} from '../fields'
import {SampleData} from '../SampleData'
import {SchemaUtils} from '../SchemaUtils'

const {getId, getTimestamp} = SchemaUtils

/**
 * Serves three bundles: the contest, its identifier and the identifier of a win. The sample is
 * drawn anew on each call.
 */
const contestId = id('Contest id', 'the contest’s id', {sample: getId})
/**
 * The note says optional, while the integration mark stays at the default "REQUIRED" because none
 * is given.
 */
const name = text('Contest name', 'the contest’s name', {
  tags: [],
  note: 'optional',
  sample: 'Week 3',
})
const league = text('League name', 'the league or sport of the contest', {
  pMark: 'The league/sport, like nfl, pga, etc',
  sample: 'nfl',
})
/**
 * Giving tags replaces the default "highlights" rather than adding to it: the result is "all" and
 * "currentUpdate".
 */
const labels = text(
  'Contest labels',
  'the contest’s labels as one text, separated by commas',
  {
    tags: ['currentUpdate'],
    mark: 'Optional',
    note: 'optional',
    sample: 'global',
  },
)
/**
 * Steers integrators from the entry id inside the contest to the separate entry bundle.
 */
const replacedByEntry = {
  mark: 'IGNORE',
  pMark: 'Use the new entry bundle',
  note: 'update event/type w/entry bundle',
} as const

export const ContestBundle = defineBundle('contest', {
  id: contestId,
  name,
  league,
  entryId: id(
    'Entry id',
    'the entry’s id; kinds with an entry block carry it there instead',
    {...replacedByEntry, sample: getId},
  ),
  labels,
})

/**
 * Uses the same bundle name, "contest", as the labelled one, so a kind should list one or the
 * other. Besides the labels, it lacks samples for the two ids.
 */
export const UnlabelledContestBundle = defineBundle('contest', {
  id: id('Contest id', 'the contest’s id'),
  name,
  league,
  entryId: id('Entry id', 'the entry’s id', replacedByEntry),
})

export const ContestIdentifierBundle = defineBundle('contestIdentifier', {
  id: contestId,
})

/**
 * Carries no contest id, so it needs the identifier bundle beside it to tell which contest is
 * meant.
 */
export const ContestDetailsBundle = defineBundle('contestDetails', {
  name,
  league,
  scheduled: timestamp('Scheduled Start Time', 'when the contest starts', {
    sample: getTimestamp,
  }),
  labels,
  contestType: text('Contest Type', 'the kind of contest', {
    sample: 'wagering',
  }),
  status: text('Contest Status', 'the contest’s status', {
    sample: oneOf('upcoming', 'active', 'closed'),
  }),
  gameId: text('Game id', 'the id of the game that the contest is about', {
    sample: SampleData.getString,
  }),
  prizeIds: text(
    'Contest prize IDs',
    'the ids of the contest’s prizes as one text, separated by commas',
    {
      sample:
        '3f1b7c52-6f0e-4b7a-9d6b-0a8c5e2d4f11,b2d94e08-17c3-4a55-8e1f-6c7d3b9a0e42',
    },
  ),
})

export const PrizeIdentifierBundle = defineBundle('prizeIdentifier', {
  prizeId: id('Prize id', 'the prize’s id', {sample: getId}),
})

export const PrizeDetailsBundle = defineBundle('prizeDetails', {
  type: text('Prize type', 'the kind of prize', {
    sample: oneOf('jackpot', 'tournament'),
  }),
})

/**
 * The id is the contest's, not one for the win itself; contest and user together tell who won
 * where.
 */
export const UserWonIdentifierBundle = defineBundle('userWonIdentifier', {
  id: contestId,
  userId: id('User id', 'the user id of the winning player', {sample: getId}),
})

export const UserWonDetailsBundle = defineBundle('userWonDetails', {
  amount: long('Prize Amount', 'the amount won', {
    // The wrapper calls getLong as a method of SampleData and without arguments, once for each
    // sample.
    sample: () => SampleData.getLong(),
  }),
})

/**
 * Null is not the same as leaving the mark out: the builder tests for undefined alone, so the
 * integration entry does hold a pMark, with the value null.
 */
const unmarkedForOstrel = {pMark: null} as const

/** A player's entry of a contest and the group that it plays in. */
export const EntryBundle = defineBundle('entry', {
  id: id('Entry id', 'the entry’s id', unmarkedForOstrel),
  groupId: text(
    'Group Id',
    'the group that the entry plays in: the global one, or the id of the player’s league or group',
    {
      tags: ['currentUpdate'],
      pMark: 'default/global or "user league" id',
      // Both conditions must hold for the relaxed note: a wager built on the server gives
      // "optional", while the same event on the client, or another event on the server, gives
      // "REQUIRED".
      note: (eventKey, generation) =>
        generation === 'server' && eventKey === 'WAGER_CREATED_A'
          ? 'optional'
          : 'REQUIRED',
      sample: 'global',
    },
  ),
})

/**
 * Without samples of its own, either field is built with no getSampleValue.
 */
export const LeaderboardBundle = defineBundle('leaderboard', {
  id: id('Leaderboard id', 'the leaderboard’s id', unmarkedForOstrel),
  state: text(
    'Leaderboard state',
    'a word for the leaderboard’s state, such as tracking or complete',
    unmarkedForOstrel,
  ),
})
