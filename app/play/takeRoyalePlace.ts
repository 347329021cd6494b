/*
 * Registers the player for a royale and puts the resulting entry into the store. The request goes
 * through sendOnce, which also gets a way to look for the place among the player's own entries.
 * The outcome is returned whatever it is, and placeWager goes on only if it is done or nothing.
 */
import {configNow} from '@app/config/configNow'
import {reloadRoyaleCards} from '@app/loading/cardReloads'
import {readOwnEntries} from '@app/loading/readOwnEntries'
import type {GolfThunk} from '@app/store'
import {registerForPeltoRoyaleGroups as query} from '@app/store/documents/royale'
import {addEntry} from '@app/store/slices/entries'
import {start} from '@platform/async/start'
import {session} from '@platform/session'
import {managers} from '@services/registry/managers'
import type {GolfEntry} from '@services/shared/records'
import type {GolfServiceResult} from '@services/shared/results'
import {type Sent, sendOnce} from '@services/shared/sendOnce'

export type RoyalePlace = {groupId: string; contestId: string | undefined}
type Registration = {code?: string; createdEntry?: GolfEntry}

const ALREADY_ENTERED = 'contest.25'

/** The server puts its refusal into an answer like any other. */
async function register({
  groupId,
  contestId,
}: RoyalePlace): Promise<GolfServiceResult<{registration: Registration}>> {
  const {data, error} = await managers
    .get('networkingManager')
    .graphQL<{registerForPeltoRoyaleGroups?: Registration}>({
      url: configNow()?.defaults?.urls?.clientBackend ?? '',
      data: {
        query,
        operationName: 'registerForPeltoRoyaleGroups',
        variables: {inputs: {contestId, groupIds: [groupId]}},
      },
    })
  // An error of the request itself comes first, as there is no registration to read then.
  if (error) return {error}
  const registration = data?.registerForPeltoRoyaleGroups
  // A code marks a refusal: 'contest.25' becomes an error with that errorCode and status 400, a
  // status that is set here and not read from the answer.
  return registration?.code
    ? {error: {errorCode: registration.code, statusCode: 400}}
    : {registration}
}

/**
 * The place counts as found when one of the player's entries in the contest lists the royale's
 * group. Without a user or a contest there is nothing to search, and the result is undefined, just
 * as when no entry matches.
 */
async function findPlace({
  groupId,
  contestId,
}: RoyalePlace): Promise<Registration | undefined> {
  const userId = session.now()?.userId
  if (!userId || !contestId) return
  const entries = await readOwnEntries({userId, contestId})
  const createdEntry = entries.find(({groupIds}) => groupIds?.includes(groupId))
  return createdEntry && {createdEntry}
}

/** Enters the player into a royale. Resolves to nothing once the player has left. */
export const takeRoyalePlace =
  (place: RoyalePlace): GolfThunk<Sent<Registration> | undefined> =>
  async (dispatch, getState) => {
    const taken = await sendOnce<{registration: Registration}, Registration>({
      what: ['place in a royale', {groupId: place.groupId}],
      send: () => register(place),
      resultIn: ({registration}) => registration,
      look: () => findPlace(place),
      alreadyDone: ALREADY_ENTERED,
    })
    // Refusals and unclear outcomes leave the store alone, and so does undefined.
    if (taken?.state === 'done') {
      const {createdEntry: entry} = taken.result
      // A pick that was placed meanwhile is in it already.
      const isKnown = !!entry && entry._id in getState().entries
      if (!isKnown) dispatch(addEntry({entry}))
      // Started without waiting, so the caller can place its wager while the cards reload.
      start(dispatch(reloadRoyaleCards()))
    }
    return taken
  }
