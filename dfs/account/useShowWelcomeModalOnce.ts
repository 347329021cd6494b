// No screen uses it.

import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {openModalV2} from '@dfs/navigation/modals'
import {store} from '@dfs/store'
import {selectAccessToken, selectShownWelcomeModal} from '@dfs/store/selectors'
import {setShownWelcomeModal} from '@dfs/store/slices/settings'
import {useEffect} from 'react'

/** Welcomes the first player who signs in on a device. */
export function useShowWelcomeModalOnce(): void {
  useEffect(() => {
    const state = store.getState()
    if (!selectAccessToken(state) || selectShownWelcomeModal(state)) return
    const screen = NAVIGATION_SCREENS.ONBOARDING.WELCOME_MODAL
    openModalV2({screen})
    store.dispatch(setShownWelcomeModal())
  }, [])
}
