/*
 * Fetches the remote configuration, connects the service clients with it and hands it to the
 * caller. The request goes by the configId of a steered link, or else by the host's tenant and
 * product. Lost answers are asked for again after the given pauses, unless a document at hand
 * serves. A failure on the way, be it of the request or of connecting the clients, ends on the
 * host's configuration failure screen.
 */
import {handleNetworkError} from '@dfs/errors/failures'
import type {RemoteConfig} from '@dfs/services/ConfigService'
import type {EnvironmentConfig} from '@dfs/setup/EnvironmentConfig'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {selectLaunchURL} from '@dfs/store/selectors'
import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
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

/**
 * The remote configuration with the local settings it was applied with, so that later steps work
 * from the same pair.
 */
export type AppliedConfig = {
  config: RemoteConfig
  localConfig: EnvironmentConfig
}

/** Asks again after each pause, unless what is at hand serves as well. */
async function firstGiven(
  ask: () => Promise<RemoteConfig | null>,
  atHand: () => RemoteConfig | null,
  pauses: readonly number[],
): Promise<RemoteConfig | null> {
  // A rejected request counts as no answer. What is at hand is tried after each request, the last
  // one included.
  const config = (await ask().catch(() => null)) ?? atHand()
  const [pause, ...later] = pauses
  // With pauses of [500, 2000] it asks, waits 500 ms, asks, waits 2000 ms and asks a third time.
  // If that brings nothing either, it returns null instead of throwing. Without pauses it asks
  // once.
  if (config || pause === undefined) return config
  await sleep(pause)
  return firstGiven(ask, atHand, later)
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
      retryPauses = [],
    }: {
      launchURL?: LaunchLink | null
      /** In milliseconds, before each further request for a lost answer. */
      retryPauses?: readonly number[]
      onSuccess?: (applied: AppliedConfig) => unknown
    } = {}): Promise<void> => {
      const setup = LibrarySetup.getInstance()
      const localConfig = setup.envConfig()
      const {apiURL, defaultToken, tenant, product} = localConfig
      setIsLoading(true)
      try {
        // The caller's link comes first. Without one, as when the data is loaded again later, the
        // link kept in the store picks the configuration, so a steered start stays with its own.
        const link =
          launchURL ?? readKeptLink(selectLaunchURL(store.getState()))
        const steered = steeredStart(link, localConfig.steerableBuildPrefix)
        const address = steered.configId
          ? {configId: steered.configId}
          : {tenantId: tenant, productId: product}
        const config = await firstGiven(
          () => configService.getRemoteConfig(apiURL, defaultToken, address),
          () => configService.reuseRemoteConfig(apiURL, address),
          retryPauses,
        )
        // Has to come before onSuccess, the flag and the login, since the steps they set off may
        // use these clients. If it throws, none of them happens.
        connectClients(config, localConfig, {
          networkingService,
          walletService,
          paymentService,
          clientBackendService,
          sportsbookService,
        })
        // Not awaited: fetchRemoteConfig can finish while the caller's own steps still run.
        start(() => onSuccess?.({config, localConfig}))
        setHasFetchedRemoteConfig(true)
        setup.onRemoteConfig(config)
        // Taken only after the clients are connected, as the login needs them. A later run with
        // the same link gets no credentials, so it doesn't sign in again.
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
