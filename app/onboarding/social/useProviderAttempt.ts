/*
 * Runs a provider's sign-in as an abortable attempt and keeps what the screen needs to show of it:
 * whether it is busy, which provider was tried last and whether it failed. A usable account goes
 * to the caller's onAccount along with the abort signal.
 */
import {eventLogger} from '@platform/eventLogger'
import {useState} from 'react'
import {useAttempt} from '../session/useAttempt'
import {accountWith, type Provider, type ProviderAccount} from './providers'

const answerOf = (provider: Provider) =>
  accountWith[provider]().catch(error => {
    // Google and Apple reject on cancelling too, so a cancellation and a real error both end up
    // logged and answered as 'cancelled'.
    eventLogger.error(error)
    return 'cancelled' as const
  })

/** One sign-in with an outside account at a time. */
export function useProviderAttempt(
  onAccount: (account: ProviderAccount, signal: AbortSignal) => unknown,
) {
  const {isBusy, attempt} = useAttempt()
  const [provider, setProvider] = useState<Provider>()
  const [hasFailed, setHasFailed] = useState(false)

  const tryProvider = (chosen: Provider) => {
    setProvider(chosen)
    attempt(async signal => {
      const answer = await answerOf(chosen)
      // The player may have left while the provider was asking.
      if (signal.aborted) return
      if (answer === 'cancelled') setHasFailed(true)
      else if (answer !== 'unusable') await onAccount(answer, signal)
    })
  }

  return {
    tryProvider,
    isBusy,
    /** The last one that was tried. */
    provider,
    hasFailed,
    forgetFailure: () => setHasFailed(false),
  }
}

export type ProviderAttempt = ReturnType<typeof useProviderAttempt>
