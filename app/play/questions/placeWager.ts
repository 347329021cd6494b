import {readOwnEntries} from '@app/loading/readOwnEntries'
import type {PlayView, WageringType} from '@app/play/playViews'
import type {GolfThunk} from '@app/store'
import {newestEntries} from '@app/store/newest'
import {
  indexLeagueIdsForWagerSubmitPicks,
  selectEntriesByUserId,
  selectUserId,
  selectWageringFields,
} from '@app/store/selectors'
import {addEntries, updateEntryScoring} from '@app/store/slices/entries'
import {incrementBetCounts} from '@app/store/slices/sponsor'
import {keepAsking} from '@platform/async/untilAnswered'
import type {Selection} from '@services/entries/EntriesService'
import {managers} from '@services/registry/managers'
import type {GolfEntry} from '@services/shared/records'
import type {ServiceError} from '@services/shared/results'
import {findWager, wagerIdsOf} from './findWager'

export type WagerRequest = {
  contestId: string
  selections: [Selection]
}

export type SubmissionResult =
  | {error: ServiceError; entryResult?: undefined}
  | {entryResult: GolfEntry; error?: undefined}

/** Codes of failures that no server names. */
export const failures = {
  /** Nowhere to wager: no entry, and no league to open one in. */
  noEntry: 'submit.1',
  /** Whether the wager was placed can't be found out. */
  unconfirmed: 'submit.2',
  notPlaced: 'contest.6',
} as const

/** The server's word for a second entry in one contest. */
const ALREADY_ENTERED = 'contest.25'

type Answer = {entry?: GolfEntry; error?: ServiceError}

/** A server in trouble may have placed the wager all the same. */
const isUnclear = ({error}: Answer) => {
  const status = error?.statusCode ?? 0
  return status >= 500 || status === 408
}

/** To the entry, or to a new one for all these leagues. */
async function send(
  wager: WagerRequest,
  entryId: string | undefined,
  groupIds: string[],
): Promise<Answer> {
  const entriesManager = managers.get('entriesManager')
  if (entryId) {
    const answer = await entriesManager.submitWagers({...wager, entryId})
    return {entry: answer.updatedEntry, error: answer.error}
  }
  const picks = {...wager, groupIds, apiVersion: 'v5'}
  const {createdEntry, error} = await entriesManager.submitPicks(picks)
  return {entry: createdEntry, error}
}

type WagerPlace = {
  leagueId: string
  type: WageringType
  playView: PlayView
}

/**
 * Places one wager in the player's entry as it is now. An answer that gets lost doesn't tell
 * whether it was placed: the player's entries do, and it is never sent again.
 */
export const placeWager =
  (
    wager: WagerRequest,
    {leagueId, type, playView}: WagerPlace,
    onAnswered: () => void,
  ): GolfThunk<SubmissionResult> =>
  async (dispatch, getState) => {
    const userId = selectUserId(getState()) ?? ''
    const {contestId, selections} = wager
    const [{questionId}] = selections
    const findEntryId = () =>
      selectWageringFields(type, userId, leagueId, contestId)(getState())
        .entryId
    const knownWagers = () =>
      wagerIdsOf(selectEntriesByUserId(userId)(getState()), questionId)
    let known = knownWagers()
    const entryId = findEntryId()
    const groupIds = indexLeagueIdsForWagerSubmitPicks(getState())
    if (!entryId && groupIds.length === 0) {
      return {error: {errorCode: failures.noEntry}}
    }

    async function ask(): Promise<Answer> {
      const answer = await send(wager, entryId, groupIds)
      if (entryId || answer.error?.errorCode !== ALREADY_ENTERED) return answer
      // The entry just hadn't been loaded, and nothing was placed yet.
      const entries = await readOwnEntries({userId, contestId})
      dispatch(addEntries({entries}))
      known = knownWagers()
      const loadedId = findEntryId()
      return loadedId ? send(wager, loadedId, groupIds) : answer
    }

    async function askOnce(): Promise<Answer> {
      const answer = await ask().catch(() => undefined)
      if (answer && !isUnclear(answer)) return answer
      const found = await findWager({userId, contestId}, questionId, known)
      if (found === 'missing') return {error: answer?.error}
      if (found) return {entry: found}
      // Until it is known, the balance is wrong.
      keepAsking(async () => {
        const hasLeft = () => selectUserId(getState()) !== userId
        if (hasLeft()) return
        const entries = await readOwnEntries({userId, contestId})
        if (!hasLeft()) dispatch(addEntries({entries}))
      })
      return {error: {errorCode: failures.unconfirmed}}
    }

    const {entry, error} = await askOnce()
    const isStillPlaying = selectUserId(getState()) === userId
    if (isStillPlaying) {
      onAnswered()
      dispatch(incrementBetCounts({playView, type}))
    }
    if (!entry?._id) return {error: error ?? {errorCode: failures.notPlaced}}
    if (isStillPlaying) {
      const {_id, scoring} = entry
      newestEntries.tell(_id, {scoring})
      dispatch(updateEntryScoring({entryId: _id, scoring, entryResult: entry}))
    }
    return {entryResult: entry}
  }
