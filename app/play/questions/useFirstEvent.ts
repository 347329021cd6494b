/*
 * Logs an event the first time it happens and leaves a flag so that later calls stop early. The
 * flag is looked up in the user details or in the settings, as the caller's store type says, and
 * only the first kind is also sent to the server.
 */
import type {CustomAppEvent} from '@app/constants/events'
import {res} from '@app/constants/res'
import {type GolfThunk, useGolfDispatch} from '@app/store'
import {selectSettings, selectUserDetails} from '@app/store/selectors'
import {setHasSeenEvent} from '@app/store/slices/settings'
import {setUserDetailsAppEvent} from '@app/store/slices/user'
import {eventLogger} from '@platform/eventLogger'
import {managers} from '@services/registry/managers'
import {useCallback} from 'react'

const {userObject} = res.eventStoreTypes

type FirstEvent = {
  appEvent: CustomAppEvent
  storeType: (typeof res.eventStoreTypes)[keyof typeof res.eventStoreTypes]
}

const sendFirst =
  ({appEvent, storeType}: FirstEvent): GolfThunk =>
  async (dispatch, getState) => {
    const isOfUser = storeType === userObject
    const flags = isOfUser
      ? selectUserDetails(getState())
      : selectSettings(getState())
    // Details that are still undefined count as not seen. Nothing is awaited from this check to
    // the dispatch that follows it, so two calls can't interleave there.
    if ((flags as Record<string, unknown> | undefined)?.[appEvent]) return

    eventLogger.event(appEvent)
    if (!isOfUser) {
      dispatch(setHasSeenEvent({setting: appEvent}))
      return
    }
    dispatch(setUserDetailsAppEvent({setting: appEvent}))
    const dataFields = {details: {[appEvent]: true}}
    await managers.get('userManager').patchUser({dataFields})
  }

/** Sends an event once for each player, or once for each device. */
export function useFirstEvent(): (event: FirstEvent) => Promise<void> {
  const dispatch = useGolfDispatch()
  return useCallback(event => dispatch(sendFirst(event)), [dispatch])
}
