import type {AuthenticationMethods} from '@dfs/enums/users'
import {store} from '@dfs/store'
import {setMethod} from '@dfs/store/slices/registration'
import {setNestedOnboardingRoot} from './roots'

/** Replaces everything by the log-in, in its form for that way in. */
export function goToLogIn(method: AuthenticationMethods): void {
  store.dispatch(setMethod({method}))
  setNestedOnboardingRoot()
}
