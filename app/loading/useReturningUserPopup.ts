import {res} from '@app/constants/res'
import {
  type GolfRootState,
  type GolfThunk,
  useGolfDispatch,
  useRedux,
} from '@app/store'
import {selectUserFtue, selectUserId} from '@app/store/selectors'
import {setUserDetails} from '@app/store/slices/user'
import {start} from '@platform/async/start'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {useEffect} from 'react'
import {returningUserPopup} from './returningUserPopup'

const DELAY_MS = 2000

const isUnwelcomed = (state: GolfRootState): boolean =>
  !!selectUserId(state) && !selectUserFtue(state)

/** The greeting comes back until the server has noted it. */
const noteWelcome = (): GolfThunk => async dispatch => {
  const details = {ftue: res.FTUEStates.ftueFalseNewUserFalse}
  const {error} = await managers
    .get('userManager')
    .patchUser({dataFields: {details}})
  if (!error) dispatch(setUserDetails({details}))
}

export function useReturningUserPopup(): void {
  const dispatch = useGolfDispatch()
  const {togglePopup} = usePopupToggle()
  const isWaiting = useRedux(isUnwelcomed)

  useEffect(() => {
    if (!isWaiting) return
    const popup = returningUserPopup(() => start(dispatch(noteWelcome())))
    const delay = setTimeout(() => togglePopup(true, popup), DELAY_MS)
    return () => clearTimeout(delay)
  }, [dispatch, togglePopup, isWaiting])
}
