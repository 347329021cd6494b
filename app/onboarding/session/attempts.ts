import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {createContext, useContext} from 'react'

/** What it still does after the signal counts for nobody. */
export type Attempt = (signal: AbortSignal) => unknown

type Attempts = {
  isBusy: boolean
  /** Does nothing while another attempt is under way. */
  begin(attempt: Attempt): void
  end(): void
}

const AttemptsContext = createContext<Attempts | null>(null)
export const AttemptsProvider = AttemptsContext.Provider

const ended = (signal: AbortSignal) =>
  new Promise(resolve => signal.addEventListener('abort', resolve))

/**
 * For all onboarding screens together: one attempt at a time, and none outlives
 * the screen where it began. Else a slow sign-in could replace the next one's session.
 */
export function useAttempts(): Attempts {
  const latest = useLatest()
  const {isBusy, run} = useOneAtATime()
  return {
    isBusy,
    begin: attempt =>
      run(() =>
        latest(async signal => Promise.race([attempt(signal), ended(signal)])),
      ),
    end: latest.drop,
  }
}

/** Screens outside of the onboarding have attempts of their own. */
export function useCurrentAttempts(): Attempts {
  const own = useAttempts()
  return useContext(AttemptsContext) ?? own
}
