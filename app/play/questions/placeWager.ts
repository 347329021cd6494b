import {res} from '@app/constants/res'
import {loadOwnEntries} from '@app/loading/readOwnEntries'
import type {GolfThunk} from '@app/store'
import {entryNow} from '@app/store/known/entry'
import {UNKNOWN} from '@app/store/known/unknown'
import {fetchAllUsersMemberships} from '@app/store/thunks/memberships'
import {within} from '@platform/async/within'
import {session} from '@platform/session'
import {windows} from '@platform/windows'
import isEmpty from 'lodash/isEmpty'
import {type RoyalePlace, takeRoyalePlace} from '../takeRoyalePlace'
import {
  failures,
  type SubmissionResult,
  submitWager,
  type WagerOrder,
} from './submitWager'

const LONGEST_LOAD_MS = 10_000

const failed = (errorCode: string): SubmissionResult => ({error: {errorCode}})

/**
 * The leagues that a first wager counts for. The player may have joined or left one on another
 * phone, and the entry can't be changed later.
 */
const leaguesNow =
  (userId: string): GolfThunk<string[]> =>
  async (dispatch, getState) => {
    const {Registration, Active} = res.Groups.Status
    const groupStatuses = [Registration, Active]
    const own = await dispatch(
      fetchAllUsersMemberships({userId, groupStatuses}),
    )
    const {leagues} = getState()
    return own
      .map(({groupId}) => groupId)
      .filter(id => leagues[id]?.type !== res.Groups.Type.SubContest)
  }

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
    const known = () => {
      const entry = entryNow({type, userId, groupId: leagueId, contestId})
      return entry === UNKNOWN ? {} : entry
    }
    const entryId = () => known().entryId

    async function open(): Promise<SubmissionResult | undefined> {
      if (!isSamePlayer() || entryId()) return
      const isRoyale = type === 'subContest'
      let groupIds: string[] = []
      // The entry may be there, and only not have been loaded yet.
      try {
        const loading = Promise.all([
          isRoyale ? [] : dispatch(leaguesNow(userId)),
          dispatch(loadOwnEntries({userId, contestId})),
        ])
        ;[groupIds] = await within(LONGEST_LOAD_MS, loading)
      } catch {
        return failed(failures.notPlaced)
      }
      if (entryId()) return
      if (isRoyale) return dispatch(enterRoyale({groupId: leagueId, contestId}))
      return groupIds.includes(leagueId)
        ? dispatch(submitWager(order, {groupIds}, onAnswered))
        : failed(failures.noEntry)
    }

    if (!entryId()) {
      const opened = await windows.alone(`golf entry ${userId}`, open)
      if (opened) return opened
    }
    if (!isSamePlayer()) return
    // A live question takes one answer, which another phone may have given.
    const {questionId} = order.selection
    const isLive =
      getState().questions[questionId]?.labels?.[0] === res.Wagering.live
    if (isLive && !isEmpty(known().questionScores?.[questionId])) {
      return failed(failures.answered)
    }
    const id = entryId()
    return id
      ? dispatch(submitWager(order, {entryId: id}, onAnswered))
      : failed(failures.notPlaced)
  }
