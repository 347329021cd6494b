/*
 * Asks the back-end whether to prompt for a rating, and reports to it that the player agreed to
 * rate.
 */
import {useGetURL} from '@app/config/useGetURL'
import {res} from '@app/constants/res'
import {showPromptForRate, userRatedApp} from '@app/store/documents/player'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import {start} from '@platform/async/start'

type RateAnswer = {User: {rateAppDetails?: {showPromptForRate?: boolean}}}

/** The back-end decides when a player is asked for a rating. */
export function useRateApp() {
  const {url} = useGetURL(res.LocalUrlTypes.GraphQL)

  const getShouldShowRateApp = async (): Promise<boolean> => {
    const {User} = await askGraphQL<RateAnswer>(url, {
      query: showPromptForRate,
      operationName: 'showPromptForRate',
    })
    // Missing details count as no. A failed request rejects instead, which the desk takes as no.
    return !!User?.rateAppDetails?.showPromptForRate
  }

  const userRatedAppMutate = () => {
    const request = {query: userRatedApp, operationName: 'userRatedApp'}
    // Nobody waits for this request, so the way to the store isn't held up.
    start(askGraphQL(url, request))
  }

  return {getShouldShowRateApp, userRatedAppMutate}
}
