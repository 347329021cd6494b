import {handleNetworkError} from '@dfs/errors/failures'
import type {RemoteConfig} from '@dfs/services/ConfigService'
import type {EnvironmentConfig} from '@dfs/setup/EnvironmentConfig'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {selectLaunchURL} from '@dfs/store/selectors'
import {start} from '@platform/async/start'
import {useCallback, useState} from 'react'
import {useLogIn} from '../account/useLogIn'
import {
  useClientBackendService,
  useConfigService,
  useNetworkingService,
  usePaymentService,
  useSportsbookService,
  useWalletService,
} from '../useService'
import {connectClients} from './connectClients'
import {
  type LaunchLink,
  readKeptLink,
  steeredStart,
  takeCredentials,
} from './launchLink'

export type AppliedConfig = {
  config: RemoteConfig
  localConfig: EnvironmentConfig
}

export function useFetchRemoteConfig() {
  const configService = useConfigService()
  const networkingService = useNetworkingService()
  const walletService = useWalletService()
  const paymentService = usePaymentService()
  const clientBackendService = useClientBackendService()
  const sportsbookService = useSportsbookService()
  const {logIn} = useLogIn()
  // Stays up after a failure, so that start-up doesn't ask again by itself.
  const [isLoading, setIsLoading] = useState(false)
  const [hasFetchedRemoteConfig, setHasFetchedRemoteConfig] = useState(false)

  const fetchRemoteConfig = useCallback(
    async ({
      launchURL,
      onSuccess,
    }: {
      launchURL?: LaunchLink | null
      onSuccess?: (applied: AppliedConfig) => unknown
    } = {}): Promise<void> => {
      const setup = LibrarySetup.getInstance()
      const localConfig = setup.envConfig()
      const {apiURL, defaultToken, tenant, product} = localConfig
      setIsLoading(true)
      try {
        const link =
          launchURL ?? readKeptLink(selectLaunchURL(store.getState()))
        const steered = steeredStart(link, localConfig.steerableBuildPrefix)
        const config = await configService.getRemoteConfig(
          apiURL,
          defaultToken,
          steered.configId
            ? {configId: steered.configId}
            : {tenantId: tenant, productId: product},
        )
        connectClients(config, localConfig, {
          networkingService,
          walletService,
          paymentService,
          clientBackendService,
          sportsbookService,
        })
        start(() => onSuccess?.({config, localConfig}))
        setHasFetchedRemoteConfig(true)
        setup.onRemoteConfig(config)
        const credentials = takeCredentials(steered)
        if (credentials) {
          start(logIn({method: 'emailPassword', ...credentials}))
        }
      } catch (failure) {
        handleNetworkError(failure)
        setup.navigation().goToConfigFailure()
      }
    },
    [
      configService,
      networkingService,
      walletService,
      paymentService,
      clientBackendService,
      sportsbookService,
      logIn,
    ],
  )
  return {fetchRemoteConfig, isLoading, hasFetchedRemoteConfig}
}
