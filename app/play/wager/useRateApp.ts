import {useGetURL} from '@app/config/useGetURL'
import {res} from '@app/constants/res'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {useCallback} from 'react'

const showPromptForRate = `query showPromptForRate {
  User {
    rateAppDetails {
      showPromptForRate
    }
  }
}`

const userRatedApp = `mutation userRatedApp {
  userRatedApp
}`

type RateAnswer = {User: {rateAppDetails?: {showPromptForRate?: boolean}}}

/** The back-end decides when a player is asked for a rating. */
export function useRateApp() {
  const {url} = useGetURL(res.LocalUrlTypes.GraphQL)

  const getShouldShowRateApp = useCallback(async (): Promise<boolean> => {
    const {data} = await managers.get('networkingManager').graphQL<RateAnswer>({
      url,
      data: {query: showPromptForRate, operationName: 'showPromptForRate'},
    })
    return !!data?.User?.rateAppDetails?.showPromptForRate
  }, [url])

  const userRatedAppMutate = useCallback(() => {
    const data = {query: userRatedApp, operationName: 'userRatedApp'}
    start(managers.get('networkingManager').graphQL({url, data}))
  }, [url])

  return {getShouldShowRateApp, userRatedAppMutate}
}
