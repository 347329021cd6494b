/*
 * Shows a popup to a signed-in player who has no ftue value yet, and notes the welcome on the
 * server, then in the store. Once the store holds a value, the selector turns false and the
 * effect's cleanup ends both the delay and the repeated asking.
 */
import {res} from '@app/constants/res'
import {
  type GolfRootState,
  type GolfThunk,
  useGolfDispatch,
  useRedux,
} from '@app/store'
import {selectUserFtue, selectUserId} from '@app/store/selectors'
import {setUserDetails} from '@app/store/slices/user'
import {keepAsking} from '@platform/async/untilAnswered'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {useEffect} from 'react'
import {returningUserPopup} from './returningUserPopup'

const DELAY_MS = 2000

const isUnwelcomed = (state: GolfRootState): boolean =>
  !!selectUserId(state) && !selectUserFtue(state)

const noteWelcome = (): GolfThunk => async dispatch => {
  const details = {ftue: res.FTUEStates.ftueFalseNewUserFalse}
  // The store changes only after this await. If it rejects, the player still counts as unwelcomed
  // and the attempt can be repeated.
  await answered(managers.get('userManager').patchUser({dataFields: {details}}))
  dispatch(setUserDetails({details}))
}

export function useReturningUserPopup(): void {
  const dispatch = useGolfDispatch()
  const {togglePopup} = usePopupToggle()
  const isWaiting = useRedux(isUnwelcomed)

  useEffect(() => {
    if (!isWaiting) return
    // Does nothing until the popup's callback replaces it, so the cleanup can call it at any time.
    let stop = () => {}
    // What the home screen asks next waits until it is noted.
    const popup = returningUserPopup(() => {
      stop = keepAsking(() => dispatch(noteWelcome()))
    })
    const delay = setTimeout(() => togglePopup(true, popup), DELAY_MS)
    return () => {
      clearTimeout(delay)
      stop()
    }
  }, [dispatch, togglePopup, isWaiting])
}
