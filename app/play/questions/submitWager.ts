import {questionUpdated} from '@app/loading/questionUpdated'
import {ownEntries} from '@app/loading/readOwnEntries'
import type {PlayView, WageringType} from '@app/play/playViews'
import type {GolfThunk} from '@app/store'
import {selectContest} from '@app/store/selectors'
import {updateEntryScoring} from '@app/store/slices/entries'
import {incrementBetCounts} from '@app/store/slices/sponsor'
import {beginWager, finishWager} from '@app/store/slices/ui'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {clock} from '@platform/clock'
import {readNow} from '@platform/reads'
import type {Subject} from '@platform/reads/subject'
import {session} from '@platform/session'
import type {Selection} from '@services/entries/EntriesService'
import {managers} from '@services/registry/managers'
import type {GolfEntry} from '@services/shared/records'
import type {ServiceError} from '@services/shared/results'
import {endWork, sendOnce} from '@services/shared/sendOnce'
import {type BeforeWager, findWager, wagerIdsIn} from './findWager'

/** All is as it was at the press, however long the wager waits. */
export type WagerOrder = {
  contestId: string
  leagueId: string
  type: WageringType
  playView: PlayView
  selection: Selection
}

export type SubmissionResult =
  | {
      error: ServiceError
      entryResult?: undefined
      /** Once an unconfirmed one is found, unless the player knows by then. */
      news?: Promise<SubmissionResult | undefined>
    }
  | {entryResult: GolfEntry; error?: undefined; news?: undefined}

/** Codes of failures that no server names. */
export const failures = {
  /** Nowhere to wager: no entry, and no league to open one in. */
  noEntry: 'submit.1',
  /** Whether the wager was placed can't be found out. */
  unconfirmed: 'submit.2',
  notPlaced: 'contest.6',
  /** It takes no second answer. */
  answered: 'contest.18',
} as const

/** In milliseconds. */
const LONGEST_LOOK = 3000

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

/**
 * Another wager or a scoring may have changed the entry since this one was sent. Only the
 * server knows then what it is like with both; the player needn't wait for it for long.
 */
const keep =
  (
    entry: GolfEntry,
    before: GolfEntry | undefined,
    own: Subject<void>,
  ): GolfThunk =>
  async (dispatch, getState) => {
    const {_id, scoring} = entry
    if (getState().entries[_id] === before) {
      dispatch(updateEntryScoring({entryId: _id, scoring, entryResult: entry}))
    } else {
      await inTime(readNow(own), LONGEST_LOOK, undefined)
    }
  }

/** The player may go on, but nobody can say yet that there is no such pick. */
const whileInDoubt =
  <Found>(
    {choiceId, amountRisked}: Selection,
    find: () => Promise<Found>,
  ): GolfThunk<Found | undefined> =>
  async dispatch => {
    const doubt = {choiceId: `unconfirmed ${choiceId}`, amountRisked}
    dispatch(beginWager(doubt))
    const found = await find().catch(() => undefined)
    dispatch(finishWager(doubt))
    return found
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
    const wager = {userId, contestId, selection, royaleId}
    const own = ownEntries({userId, contestId})
    const before = getState().entries

    const what = ['wager', {choiceId, amountRisked, royaleId}] as const
    const known = {
      wagerIds: wagerIdsIn(Object.values(before)),
      sentAt: clock.now(),
      pass: selectContest(contestId)(getState())?.lastCompletedPass ?? 'none',
    }
    const sent = await sendOnce<Answer, GolfEntry, BeforeWager>({
      what,
      known,
      send: () => send(order, target),
      resultIn: ({updatedEntry: entry, createdEntry}) =>
        [entry, createdEntry].find(one => one?._id),
      look: before => findWager({...wager, ...before}),
    })
    if (!sent) return
    onAnswered()
    dispatch(incrementBetCounts({playView, type}))
    if (sent.state === 'done') {
      await dispatch(keep(sent.result, before[sent.result._id], own))
      return {entryResult: sent.result}
    }
    // The balance may be another one than the player has seen, or will be.
    const reading = readNow(own)
    if (sent.state === 'unknown') {
      const find = async () => {
        const looking = readNow({
          key: ['golf', 'unconfirmed wager', choiceId],
          ask: () => findWager({...wager, ...known}),
        })
        const [entryResult] = await Promise.all([looking, reading])
        // The player is told: who presses again wants another.
        if (entryResult && (await endWork(what))) return {entryResult}
      }
      const news = dispatch(whileInDoubt(selection, find))
      return {error: {errorCode: failures.unconfirmed}, news}
    }
    start(reading)
    // It may have closed or changed unheard.
    start(dispatch(questionUpdated({contestId, questionId})))
    return {error: {errorCode: failures.notPlaced, ...sent.error}}
  }
