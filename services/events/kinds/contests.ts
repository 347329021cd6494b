/*
 * Declares the events around contests: visits to a leaderboard, entries by players, the life of
 * contests and prizes, and wins. The entry events exist in a B and a C form, where the C form adds
 * the entry bundle. Events about contests and prizes themselves are described through one helper
 * and carry no client context, as no player's app session is involved in their data.
 */
import type {EventKind} from '../EventKind'
import {ClientContextBundle} from './base'
import {
  ContestBundle,
  ContestDetailsBundle,
  ContestIdentifierBundle,
  EntryBundle,
  LeaderboardBundle,
  PrizeDetailsBundle,
  PrizeIdentifierBundle,
  UnlabelledContestBundle,
  UserWonDetailsBundle,
  UserWonIdentifierBundle,
} from './contestBundles'

/**
 * The one kind here that is generated by the client. Its contest bundle still has an entry id,
 * marked to be ignored in favour of the entry bundle that is listed beside it.
 */
export const LeaderboardVisitedA: EventKind = {
  docData: {
    title: 'Leaderboard Visited',
    description:
      'A player visits a leaderboard; with the entry’s details when they are known',
    generationTag: 'client',
    isActive: true,
  },
  products: ['trevant', 'quisk', 'pelto'],
  bundles: [ContestBundle, EntryBundle, LeaderboardBundle, ClientContextBundle],
}

/**
 * Marked inactive, unlike the other kinds here. The entry's id travels inside the contest bundle,
 * since there is no entry bundle.
 */
export const ContestEntryCreatedB: EventKind = {
  docData: {
    title: 'Contest Entry Created',
    description: 'A player has created a contest entry',
    isActive: false,
  },
  bundles: [ContestBundle, ClientContextBundle],
}

/**
 * Takes the contest bundle without labels, so an update in this form cannot report them, while the
 * C form can.
 */
export const ContestEntryUpdatedB: EventKind = {
  docData: {
    title: 'Contest Entry Updated',
    description: 'A player has modified an existing contest entry',
    isActive: true,
  },
  bundles: [UnlabelledContestBundle, ClientContextBundle],
}

/**
 * A product may be given as a bare name or as an object with settings; trevant uses the object to
 * set isReporting.
 */
export const ContestEntryCreatedC: EventKind = {
  docData: {
    title: 'Contest Entry Created',
    description: 'A player has created a contest entry',
    generationTag: 'server',
    generationCriteria:
      'Sent by the contest service to the events endpoint when a user creates an entry',
    isActive: true,
  },
  products: ['ostrel', {name: 'trevant', isReporting: true}, 'quisk', 'pelto'],
  bundles: [ContestBundle, EntryBundle, ClientContextBundle],
}

/**
 * Same bundles as the created event, but trevant is a plain name here, without the isReporting
 * setting.
 */
export const ContestEntryUpdatedC: EventKind = {
  docData: {
    title: 'Contest Entry Updated',
    description: 'A player has modified an existing contest entry',
    generationTag: 'server',
    generationCriteria:
      'Sent by the contest service to the events endpoint when a user updates an entry',
    isActive: true,
  },
  products: ['ostrel', 'trevant', 'quisk', 'pelto'],
  bundles: [ContestBundle, EntryBundle, ClientContextBundle],
}

/**
 * The phrase must be a full clause, as it is used unchanged for the description and again after
 * "Generated when": "a contest is created" gives "Generated when a contest is created".
 */
const onServer = (title: string, happening: string) => ({
  title,
  description: happening,
  generationTag: 'server' as const,
  generationCriteria: `Generated when ${happening}`,
  isActive: true,
})

export const ContestCreated: EventKind = {
  docData: onServer('Contest Created', 'a contest is created'),
  bundles: [ContestIdentifierBundle, ContestDetailsBundle],
}

/**
 * Carries the same details as a creation, with nothing to show which of them changed or what the
 * old values were.
 */
export const ContestUpdated: EventKind = {
  docData: onServer('Contest Updated', 'a contest is updated'),
  bundles: [ContestIdentifierBundle, ContestDetailsBundle],
}

/**
 * The id is enough, so a consumer that needs the name or league must have kept them from an
 * earlier event.
 */
export const ContestDeleted: EventKind = {
  docData: onServer('Contest Deleted', 'a contest is deleted'),
  bundles: [ContestIdentifierBundle],
}

/**
 * The prize bundles hold no contest id; the link runs the other way, through the prize ids in the
 * contest's details.
 */
export const PrizeCreated: EventKind = {
  docData: onServer('Prize Created', 'a contest prize is created'),
  bundles: [PrizeIdentifierBundle, PrizeDetailsBundle],
}

export const PrizeUpdated: EventKind = {
  docData: onServer('Prize Updated', 'a contest prize is updated'),
  bundles: [PrizeIdentifierBundle, PrizeDetailsBundle],
}

export const PrizeDeleted: EventKind = {
  docData: onServer('Prize Deleted', 'a contest prize is deleted'),
  bundles: [PrizeIdentifierBundle],
}

/**
 * Neither bundle has a prize id: the event tells the contest, the player and the amount.
 */
export const UserWon: EventKind = {
  docData: onServer('User Won', 'a user wins a contest prize'),
  bundles: [UserWonIdentifierBundle, UserWonDetailsBundle],
}
