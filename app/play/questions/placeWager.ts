import {loadOwnEntries} from '@app/loading/readOwnEntries'
import type {GolfThunk} from '@app/store'
import {
  indexLeagueIdsForWagerSubmitPicks,
  selectWageringFields,
} from '@app/store/selectors'
import {within} from '@platform/async/within'
import {session} from '@platform/session'
import {windows} from '@platform/windows'
import {type RoyalePlace, takeRoyalePlace} from '../takeRoyalePlace'
import {
  failures,
  type SubmissionResult,
  submitWager,
  type WagerOrder,
} from './submitWager'

const LONGEST_LOAD_MS = 10_000

const failed = (errorCode: string): SubmissionResult => ({error: {errorCode}})

/** What is played in a royale counts for nothing else, so it waits for a place there. */
const enterRoyale =
  (place: RoyalePlace): GolfThunk<SubmissionResult | undefined> =>
  async dispatch => {
    const taken = await dispatch(takeRoyalePlace(place))
    if (!taken || taken.state === 'done') return
    return {error: {errorCode: failures.notPlaced, ...taken.error}}
  }

/**
 * Places a wager in the player's entry. The first one of a contest opens that entry, and no
 * other is waited for. Resolves to nothing once the player has left.
 */
export const placeWager =
  (
    order: WagerOrder,
    onAnswered: () => void,
  ): GolfThunk<SubmissionResult | undefined> =>
  async (dispatch, getState) => {
    const {type, leagueId, contestId} = order
    const userId = session.now()?.userId ?? ''
    const isSamePlayer = session.rememberPlayer()
    const fields = selectWageringFields(type, userId, leagueId, contestId)
    const entryId = () => fields(getState()).entryId

    async function open(): Promise<SubmissionResult | undefined> {
      if (!isSamePlayer() || entryId()) return
      const groupIds = indexLeagueIdsForWagerSubmitPicks(getState())
      const isRoyale = type === 'subContest'
      if (!isRoyale && groupIds.length === 0) return failed(failures.noEntry)
      // The entry may be there, and only not have been loaded yet.
      try {
        const loading = dispatch(loadOwnEntries({userId, contestId}))
        await within(LONGEST_LOAD_MS, loading)
      } catch {
        return failed(failures.notPlaced)
      }
      if (entryId()) return
      return isRoyale
        ? dispatch(enterRoyale({groupId: leagueId, contestId}))
        : dispatch(submitWager(order, {groupIds}, onAnswered))
    }

    if (!entryId()) {
      const opened = await windows.alone(`golf entry ${userId}`, open)
      if (opened) return opened
    }
    if (!isSamePlayer()) return
    const id = entryId()
    return id
      ? dispatch(submitWager(order, {entryId: id}, onAnswered))
      : failed(failures.notPlaced)
  }
