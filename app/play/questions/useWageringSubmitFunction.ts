/*
 * Gives a list its submit function, bound to the league, wagering type and play view of the latest
 * render, and has the player's first bet logged along the way.
 */
import {res} from '@app/constants/res'
import type {PlayView, WageringType} from '@app/play/playViews'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {useCallback} from 'react'
import {
  placeWager,
  type SubmissionResult,
  type WagerRequest,
} from './placeWager'
import {useFirstEvent} from './useFirstEvent'

export type SubmitFunction = (wager: WagerRequest) => Promise<SubmissionResult>

/** Places the wagers of one list in the league that is current now. */
export function useWageringSubmitFunction(
  type: WageringType,
  playView: PlayView,
): {submitFunction: SubmitFunction} {
  const dispatch = useGolfDispatch()
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  const sendFirstEvent = useFirstEvent()

  // A function held from an earlier render keeps the league of that render. The event is started
  // and not awaited, so the wager's result doesn't wait for it; sendFirst checks the flag itself,
  // so it may be called again for later wagers.
  const submitFunction = useCallback<SubmitFunction>(
    wager =>
      dispatch(
        placeWager(wager, {leagueId, type, playView}, () =>
          start(
            sendFirstEvent({
              appEvent: res.customAppEvents.placeFirstBet,
              storeType: res.eventStoreTypes.userObject,
            }),
          ),
        ),
      ),
    [dispatch, sendFirstEvent, leagueId, type, playView],
  )
  return {submitFunction}
}
