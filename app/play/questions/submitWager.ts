import {questionUpdated} from '@app/loading/questionUpdated'
import {loadOwnEntries} from '@app/loading/readOwnEntries'
import type {PlayView, WageringType} from '@app/play/playViews'
import type {GolfThunk} from '@app/store'
import {newestEntries} from '@app/store/newest'
import {updateEntryScoring} from '@app/store/slices/entries'
import {incrementBetCounts} from '@app/store/slices/sponsor'
import {start} from '@platform/async/start'
import {keepAsking} from '@platform/async/untilAnswered'
import {clock} from '@platform/clock'
import {session} from '@platform/session'
import type {Selection} from '@services/entries/EntriesService'
import {managers} from '@services/registry/managers'
import type {GolfEntry} from '@services/shared/records'
import type {ServiceError} from '@services/shared/results'
import {sendOnce} from '@services/shared/sendOnce'
import {findWager, wagerIdsIn} from './findWager'

/** All is as it was at the press, however long the wager waits. */
export type WagerOrder = {
  contestId: string
  leagueId: string
  type: WageringType
  playView: PlayView
  selection: Selection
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

/** The player's entry, or the leagues for which the wager opens one. */
type Target = {entryId: string} | {groupIds: string[]}

type Answer = {updatedEntry: GolfEntry; createdEntry: GolfEntry}

function send({contestId, selection}: WagerOrder, target: Target) {
  const entriesManager = managers.get('entriesManager')
  const wager = {contestId, selections: [selection]}
  return 'entryId' in target
    ? entriesManager.submitWagers({...wager, ...target})
    : entriesManager.submitPicks({...wager, ...target, apiVersion: 'v5'})
}

/** Wagers that go out together may be answered the other way round: the last knows them all. */
const keep =
  (entry: GolfEntry): GolfThunk =>
  async (dispatch, getState) => {
    const {_id, scoring} = entry
    const stored = getState().entries[_id]
    const count = wagerIdsIn([entry]).length
    if (stored && count > 0 && count < wagerIdsIn([stored]).length) return
    newestEntries.tell(_id, {scoring})
    dispatch(updateEntryScoring({entryId: _id, scoring, entryResult: entry}))
  }

/** Sends a wager once and keeps what comes of it, unless the player has left. */
export const submitWager =
  (
    order: WagerOrder,
    target: Target,
    onAnswered: () => void,
  ): GolfThunk<SubmissionResult | undefined> =>
  async (dispatch, getState) => {
    const {contestId, selection, playView, type, leagueId} = order
    const royaleId = type === 'subContest' ? leagueId : undefined
    const {choiceId, questionId, amountRisked} = selection
    const userId = session.now()?.userId ?? ''
    const isSamePlayer = session.rememberPlayer()
    const known = wagerIdsIn(Object.values(getState().entries))
    const wager = {userId, contestId, selection, royaleId}
    const sentAt = clock.now()

    const sent = await sendOnce<Answer, GolfEntry>({
      what: `wager ${choiceId} ${amountRisked} ${royaleId}`,
      send: () => send(order, target),
      resultIn: ({updatedEntry: entry, createdEntry}) =>
        [entry, createdEntry].find(one => one?._id),
      look: () => findWager({...wager, sentAt, known}),
    })
    if (!sent) return
    onAnswered()
    dispatch(incrementBetCounts({playView, type}))
    if (sent.state === 'done') {
      await dispatch(keep(sent.result))
      return {entryResult: sent.result}
    }
    if (sent.state !== 'unknown') {
      // It may have closed or changed unheard.
      start(dispatch(questionUpdated({contestId, questionId})))
      return {error: {errorCode: failures.notPlaced, ...sent.error}}
    }
    // Until it is known, the balance is wrong.
    keepAsking(async () => {
      if (isSamePlayer()) await dispatch(loadOwnEntries({userId, contestId}))
    })
    return {error: {errorCode: failures.unconfirmed}}
  }
